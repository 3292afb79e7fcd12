/*
 * Checks what `shareLink` hands to `share` on each system, and which toast follows the outcome.
 * Sharing and toasts are both replaced, so no sheet opens.
 */
import { Platform } from 'react-native';
import { texts } from '@/core/texts/texts';
import { share } from '@/platform/share/share';
import { shownToasts } from '@/platform/toast/toast.fake';
import { shareLink } from './shareLink';

jest.mock('@/platform/logError');
jest.mock('@/platform/share/share', () => ({ share: jest.fn() }));
// `shownToasts` comes from the same fake module, so it holds what `shareLink` shows. The `require`
// stands inside the factory because Jest lifts mocks above the imports.
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

it.each([
  ['ios', 'https://brand.test/c', 'Coffee'],
  ['android', 'https://brand.test/c', 'Coffee, https://brand.test/c'],
  ['android', undefined, 'Coffee'],
] as const)('shares on %s with the address %s: "%s"', async (system, linkUrl, message) => {
  jest.replaceProperty(Platform, 'OS', system);
  await shareLink({ shareTitle: 'Coffee', linkUrl });
  expect(share).toHaveBeenLastCalledWith(
    { message, url: linkUrl, title: 'Coffee' },
    expect.objectContaining({ dialogTitle: 'Coffee' }),
  );
});

it('tells what the guest could not see', async () => {
  // Answers are used up in order: the first call copies, the second fails.
  jest.mocked(share).mockResolvedValueOnce('copied').mockRejectedValueOnce(new Error('No sheet'));
  await shareLink({ shareTitle: 'Coffee' });
  await shareLink({ shareTitle: 'Coffee' });
  expect(shownToasts.map(({ text }) => text)).toEqual([texts.copiedToClippboard, texts.genericAppError]);
});

import type { Navigator } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { checkUserProfileSave } from './checkUserProfileSave';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

const profile = { firstName: 'Aino', allowMarketing: true, email: null };

it.each([
  [{ firstName: 'Aino', city: undefined }, 'leaves'],
  [{ firstName: '' }, 'asks'],
  [{ allowMarketing: false }, 'asks'],
  [{ city: 'Oulu' }, 'asks'],
  [{ birthYear: 1990 }, 'asks'],
  [{ city: '', email: '', allowMarketingBySMS: false }, 'leaves'],
])('with %j in the form, the way back %s', (edited, outcome) => {
  const done: string[] = [];
  const navigator: Partial<Navigator> = { pop: () => void done.push('leaves') };
  checkUserProfileSave(profile, edited, navigator as Navigator);
  if (fakeAlert.shown) done.push('asks');
  fakeAlert.goBack();
  expect(done).toEqual([outcome]);
});

it('leaves one page only when Back is pressed twice before the question is up', () => {
  const navigator: Partial<Navigator> = { pop: jest.fn() };
  checkUserProfileSave(profile, { city: 'Oulu' }, navigator as Navigator);
  checkUserProfileSave(profile, { city: 'Oulu' }, navigator as Navigator);
  fakeAlert.press(texts.ok);
  expect(fakeAlert.shown).toBeNull();
  expect(navigator.pop).toHaveBeenCalledTimes(1);
});

import type { Navigator } from '@/core/navigation/Navigator';
import { showAlert } from '@/platform/alert/alert';
import { checkUserProfileSave } from './checkUserProfileSave';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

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
  jest.mocked(showAlert).mockImplementation(() => void done.push('asks'));
  const navigator: Partial<Navigator> = { pop: () => void done.push('leaves') };
  checkUserProfileSave(profile, edited, navigator as Navigator);
  expect(done).toEqual([outcome]);
});

import type { Navigator } from '@/core/navigation/Navigator';
import { testRoute } from '@/core/navigation/testRoute';
import { texts } from '@/core/texts/texts';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { checkUserProfileSave } from './checkUserProfileSave';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

const route = testRoute('UserProfilePage');
const pageWith = (pop: () => void, routes = [route]) => ({
  route,
  navigator: { pop, getCurrentRoutes: () => routes } as Partial<Navigator> as Navigator,
});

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
  checkUserProfileSave(
    profile,
    edited,
    pageWith(() => done.push('leaves')),
  );
  if (fakeAlert.shown) done.push('asks');
  fakeAlert.goBack();
  expect(done).toEqual([outcome]);
});

it('leaves one page only when Back is pressed twice before the question is up', () => {
  const pop = jest.fn();
  checkUserProfileSave(profile, { city: 'Oulu' }, pageWith(pop));
  checkUserProfileSave(profile, { city: 'Oulu' }, pageWith(pop));
  fakeAlert.press(texts.ok);
  expect(fakeAlert.shown).toBeNull();
  expect(pop).toHaveBeenCalledTimes(1);
});

it('leaves no other page that was opened while the question was up', () => {
  const pop = jest.fn();
  const routes = [route];
  checkUserProfileSave(profile, { city: 'Oulu' }, pageWith(pop, routes));
  routes.push(testRoute('OrderDetailsPage'));
  fakeAlert.press(texts.ok);
  expect(pop).not.toHaveBeenCalled();
});

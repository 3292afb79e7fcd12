import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import { setRoute } from '@/core/navigation/routerReducer';
import { reloadApp } from '@/core/navigation/uiReducer';
import { signOutSuccess } from '@/core/session/authActions';
import { selectCoordinates } from '@/core/session/selectors';
import type { AppStore } from '@/core/state/hooks';
import { plain } from '@/core/state/maps/plain';
import { RequestStatus } from '@/core/state/outcomes/requestStatus';
import { reSendVerify } from '@/features/signIn/state/signUpActions';
import { storage } from '@/platform/storage/storage';
import { fakeStorage } from '@/platform/storage/storage.fake';
import * as profileActions from './state/profileActions';
import * as copyActions from './state/userActions';
import { selectSaveProfileStatus } from './state/userSelectors';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const profile = { id: 'u1', email: 'aino@esimerkki.test', firstName: 'Aino', language: 'fi' };
const balance = [{ currencyCode: 'EUR', balance: 12.5 }];
const membership = { id: 'm1', memberLevel: 20 };

let store: AppStore;
const fetchMock = jest.fn<Promise<unknown>, [string, RequestInit]>();
const answer = (body: unknown, status = 200) =>
  fetchMock.mockResolvedValue({ status, json: async () => body });
const settle = () => new Promise(resolve => setTimeout(resolve));
const profiles = () => [store.getState().user.profile, plain(store.getState().userReducer.get('profile'))];

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  global.fetch = fetchMock as never;
  fakeStorage.reset();
  jest.spyOn(console, 'error').mockImplementation();
  store = createAppStore();
});

describe('one profile', () => {
  it('goes from either copy to the other, once', () => {
    const dispatched = jest.fn();
    store.subscribe(dispatched);
    store.dispatch(profileActions.setUserProfileData(profile));
    expect(profiles()).toEqual([profile, profile]);
    store.dispatch(copyActions.setDiscountAccount(balance));
    store.dispatch(copyActions.setActiveMembership(membership));
    const whole = { ...profile, discountAccount: balance, membership };
    expect(profiles()).toEqual([whole, whole]);
    // Each change and its copy, and two recalculations of the bill.
    expect(dispatched).toHaveBeenCalledTimes(8);
  });

  it('is not emptied by an order without balances, a profile that is none, or a restart', () => {
    const whole = { ...profile, discountAccount: balance };
    store.dispatch(profileActions.setUserProfileData(whole));
    store.dispatch(copyActions.setDiscountAccount(undefined));
    store.dispatch(profileActions.setDiscountAccount(undefined));
    store.dispatch(profileActions.setUserProfileData(null as never));
    store.dispatch(reloadApp());
    expect(profiles()).toEqual([whole, {}]);
    store.dispatch(signOutSuccess());
    expect(profiles()).toEqual([{ language: 'fi' }, {}]);
  });

  it.each([copyActions, profileActions])(
    'loses its balance to an empty discount account',
    ({ setDiscountAccount }) => {
      store.dispatch(profileActions.setUserProfileData({ ...profile, discountAccount: balance }));
      store.dispatch(setDiscountAccount([]));
      expect(profiles()).toEqual(Array(2).fill({ ...profile, discountAccount: [] }));
    },
  );

  it.each([profile.id, undefined])(
    'is saved in both copies and on the device, answered with the id %s',
    async id => {
      store.dispatch(profileActions.setUserProfileData(profile));
      const saved = { ...profile, firstName: 'Eino' };
      answer({ ...saved, id });
      await store.dispatch(copyActions.updateUserProfileData({ firstName: 'Eino' }));
      await settle();
      expect(profiles()).toEqual([saved, saved]);
      expect(JSON.parse(fakeStorage.values().profile!)).toEqual(saved);
      expect(selectSaveProfileStatus(store.getState())).toBe(RequestStatus.SUCCESS);

      const onSuccess = jest.fn();
      store.dispatch(profileActions.saveUserProfile(saved, { onSuccess }));
      await settle();
      expect(onSuccess).toHaveBeenCalledTimes(1);
      expect(profiles()).toEqual([saved, saved]);
    },
  );

  it('is saved for a guest of whom the app knew nothing', async () => {
    answer({ firstName: 'Eino' });
    await store.dispatch(copyActions.updateUserProfileData({ firstName: 'Eino' }));
    expect(selectSaveProfileStatus(store.getState())).toBe(RequestStatus.SUCCESS);
  });

  it.each([
    ['an answer without a profile', null, 200],
    ['a refusal', { title: 'Ei' }, 400],
  ])('survives %s', async (_, body, status) => {
    store.dispatch(profileActions.setUserProfileData(profile));
    answer(body, status);
    await store.dispatch(copyActions.updateUserProfileData({}));
    const onFailure = jest.fn();
    store.dispatch(profileActions.saveUserProfile(profile, { onFailure }));
    await settle();
    expect(onFailure).toHaveBeenCalledTimes(1);
    expect(store.getState().userReducer.get('error')).toBeTruthy();
    expect(profiles()).toEqual([profile, profile]);
  });
});

it('sends what the guest may change, and reports it saved though the device keeps no copy', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('The store is full'));
  answer(profile);
  const onSuccess = jest.fn();
  store.dispatch(profileActions.saveUserProfile({ ...profile, phone: null, imageUrl: 'x' }, { onSuccess }));
  await settle();
  const sent =
    '{"id":"","type":null,"email":"aino@esimerkki.test","firstName":"Aino","language":"fi","phone":null}';
  expect(fetchMock.mock.lastCall![1].body).toBe(sent);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(store.getState().user.saveProfileRequest.status).toBe(2);
});

it('gives the distances from the position that is set for the guest', () => {
  store.dispatch(copyActions.setUserGeoPosition('60.17:24.94'));
  expect(selectCoordinates(store.getState())).toBe('60.17:24.94');
});

it('signs as the guest that a fetched profile names', async () => {
  answer(profile);
  store.dispatch(profileActions.getUserProfile());
  await settle();
  expect(store.getState().app.userToken).toBe('u1');
  expect(fakeStorage.values().userId).toBe('u1');
});

it.each([
  ['AINO 1', 'AINO%201'],
  ['../../signout', '..%2F..%2Fsignout'],
  ['..', ''],
  ['.', ''],
  ['a?b#c', 'a%3Fb%23c'],
  ['\ud800x', 'x'],
])('keeps the recommendation code %j within its path', async (code, segment) => {
  answer({});
  store.dispatch(copyActions.submitRecommendCode(code));
  store.dispatch(profileActions.submitRecommendCode(code));
  await settle();
  const paths = fetchMock.mock.calls.slice(-2).map(([url]) => new URL(url).pathname);
  expect(paths).toEqual(Array(2).fill(`/user/recommendation/submit/${segment}`));
});

it('takes a friend’s code for two days from the first look at the profile, and once', async () => {
  config.enableRecommendation = true;
  const expired = async (now: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(now);
    store.dispatch(setRoute(_navPages.UserProfilePage));
    await settle();
    return store.getState().userReducer.get('isExpiredRecommendLink');
  };
  const twoDays = 172_800_000;
  expect(await expired(1000)).toBe(false);
  expect(await expired(1000 + twoDays)).toBe(false);
  expect(await expired(1001 + twoDays)).toBe(true);

  fakeStorage.reset();
  expect(await expired(5000)).toBe(false);
  answer({});
  await store.dispatch(copyActions.submitRecommendCode('AINO'));
  await settle();
  expect(store.getState().userReducer.get('isExpiredRecommendLink')).toBe(true);
  expect(await expired(5001)).toBe(true);
  jest.restoreAllMocks();
});

it('says that the verification message was sent again only when it was', async () => {
  const reSent = () => store.getState().signUpReducer.get('emailReSent');
  answer({}, 500);
  await store.dispatch(reSendVerify());
  expect(reSent()).toBe(false);
  answer({});
  await store.dispatch(reSendVerify());
  expect(reSent()).toBe(true);
  store.dispatch(reSendVerify(true));
  expect(reSent()).toBe(false);
});

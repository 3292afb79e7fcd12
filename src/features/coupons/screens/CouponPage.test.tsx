/*
 * Tests the coupon page with the app's own store, fake timers and a fake server that answers after
 * 500 ms. `open` fills the list and renders the page for a coupon that the list need not hold;
 * `press` and `agree` then act as the guest. Each request is noted in `sent` as verb and id, which
 * is how the tests see that nothing is sent twice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { CouponRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeAppState } from '@/platform/appState/appState.fake';
import { releaseTimeText } from '../rules/timeTexts';
import { consumeCoupon, setCoupons } from '../state/couponActions';
import { CouponPage } from './CouponPage';

// Jest moves these calls above the imports, so the factories `require` the fakes and don't use
// imported names. The page thus gets the same fakes that the tests steer.
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/Lottie/Lottie', () => ({ Lottie: () => null }));

/**
 * Neither coupon has a `couponId`, so a lookup that took two missing ids for equal would mix them
 * up.
 */
const coffee: CouponRecord = { id: 'coffee', name: 'Coffee', type: 'onetime' };
const bun: CouponRecord = { id: 'bun', name: 'Bun', type: 'onetime' };

let store: AppStore;
let sent: string[];
/**
 * Runs the timers and lets promises settle in between; `act` sees to it that the renders are done
 * before the next expectation.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const agree = () => act(() => fakeAlert.press(texts.signOutBtnOk));

function open(coupon: CouponRecord, listed: CouponRecord[]) {
  store.dispatch(setCoupons(listed));
  const page = { navigator: {} as Navigator, openDrawer: jest.fn(), closeDrawer: jest.fn() };
  render(
    <Provider store={store}>
      <CouponPage {...page} route={routeTo('CouponPage', { coupon })} />
    </Provider>,
  );
}

beforeEach(() => {
  // Comes first, so that the server's delay and the `Date.now()` in its replies follow the clock
  // that the tests move.
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  store = createAppStore();
  sent = [];
  global.fetch = jest.fn(async (url: string) => {
    // A URL with `coupons/coffee/consume` is noted as `consume coffee`. One of another shape gives
    // no match, and the destructuring makes the request fail.
    const [, couponId, verb] = /coupons\/(\w+)\/(\w+)/.exec(url)!;
    sent.push(`${verb} ${couponId}`);
    // The time is taken when the request arrives, not with the reply half a second later, so the
    // countdown has already lost 500 ms when it first shows.
    const body = { couponId, consumeTime: Date.now() };
    await new Promise(resolve => setTimeout(resolve, 500));
    return { status: 200, json: async () => body };
  }) as never;
});
afterEach(() => jest.useRealTimers());

it.each([
  ['behind another one without a couponId', [bun, coffee]],
  ['that the list does not hold', [bun]],
])('uses a coupon %s once, and counts by the clock', async (_, listed) => {
  open(coffee, listed);
  expect(screen.getByText('Coffee')).toBeTruthy();
  expect(screen.queryByText(texts.membershipExpires, { exact: false })).toBeNull();
  press(texts.couponSubmitButtonText);
  // A second press must not leave a second question behind: after a single yes no alert may be
  // shown.
  press(texts.couponSubmitButtonText);
  agree();
  expect(fakeAlert.shown).toBeNull();
  await wait(500);
  expect(sent).toEqual(['consume coffee']);
  expect(screen.getByText('01m 59s')).toBeTruthy();

  // Losing the coupon from the list must not stop the countdown: 29 seconds after "01m 59s" the
  // page has to say "01m 30s".
  act(() => void store.dispatch(setCoupons([])));
  await wait(29_000);
  expect(screen.getByText('01m 30s')).toBeTruthy();

  // Moves the clock without running any timers, as if the app had been suspended. Once it is
  // active again the time has to be read anew, and three minutes are more than was left, so the
  // date is shown.
  jest.setSystemTime(Date.now() + 180_000);
  act(() => fakeAppState.set('active'));
  expect(screen.getByText(texts.consumeCouponDatePrefix)).toBeTruthy();
});

// The coupon is sent from elsewhere while the question is open. After 0 ms that request is still
// under way, after 500 ms its reply is in; the yes must send nothing in either case.
it.each([0, 500])('ignores a yes %d ms after the coupon was sent', async late => {
  open(coffee, []);
  press(texts.couponSubmitButtonText);
  act(() => void store.dispatch(consumeCoupon('coffee')));
  await wait(late);
  agree();
  expect(sent).toEqual(['consume coffee']);
});

it('is not busy with the request of another coupon, and opens a cover at once', async () => {
  // Still under way when the page of the other coupon opens, so a loading state not kept by id
  // would block its button.
  store.dispatch(consumeCoupon('bun'));
  const sharing = { shareTitle: 'Coffee', linkUrl: 'https://coffee.test' };
  const covered = { ...coffee, scratchable: true, sharingAllowed: true, sharing };
  open(covered, [bun, covered]);
  expect([screen.queryByText('Coffee'), screen.queryByText(texts.shareButtonText)]).toEqual([null, null]);
  // The name has to appear right after the press, before the reply to the activation.
  press(texts.openScratchText);
  expect(screen.getByText('Coffee')).toBeTruthy();
  expect(screen.getByText(texts.shareButtonText)).toBeTruthy();
  await wait(500);
  expect(screen.getByText(texts.couponSubmitButtonText)).toBeTruthy();
  expect(sent).toEqual(['consume bun', 'activate coffee']);
});

// 93,784,000 ms are 86,400 + 7,200 + 180 + 4 seconds. 45 days show that the days don't wrap like
// the hours, and 300 ms that a fraction is rounded up to a whole second.
it.each([
  [93_784_000, '01d 02h 03m 04s'],
  [45 * 86_400_000, '45d 00h 00m 00s'],
  [300, '00d 00h 00m 01s'],
])('writes %d ms until a release as %s', (timeLeft, text) => expect(releaseTimeText(timeLeft)).toBe(text));

/*
 * Runs the seat page and the scanner page against a real store, with fakes for the alert, toast,
 * camera and camera permission and a stubbed `fetch`. `open` selects an event, sets the route,
 * renders the page and lets the seat map arrive. Product requests stay pending until a case
 * answers them, so the order of saving, loading and going on can be checked step by step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { SeatMap } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { ScreenContext, type Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { loadProductsData } from '@/features/dataSource/state/featureActions';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeCamera } from '@/platform/camera/CodeCamera.fake';
import { fakeCameraPermission } from '@/platform/cameraPermission/cameraPermission.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import { selectChosenSeats, selectSubmittedRoute } from '../state/seatSelectors';
import { SeatScannerPage } from './SeatScannerPage';
import { SeatSelectPage } from './SeatSelectPage';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));
jest.mock('@/platform/camera/CodeCamera', () => require('@/platform/camera/CodeCamera.fake'));
jest.mock('@/platform/cameraPermission/cameraPermission', () =>
  require('@/platform/cameraPermission/cameraPermission.fake'),
);

/**
 * `seats` becomes the only entry of the only row, so '7-7' leaves a single seat, the number 7, and
 * '1-9' leaves nine.
 */
const mapOf = (seats: string): SeatMap => ({
  levelCodes: ['sector', 'row', 'seat'],
  levelNames: ['Sector', 'Row', 'Seat'],
  values: { A: { sortIndex: 0, '12': { sortIndex: 0, values: [seats] } } },
});

let store: AppStore;
let stack: RouteRecord[];
/** Requests for products wait until the test answers them. */
let productRequests: { seat?: string; answer: () => void }[];
const pop = jest.fn();
/**
 * `push` really grows the stack, so a second scanner would show in it, while `pop` is merely
 * counted.
 */
const push = (route: RouteRecord) => void stack.push(route);
const navigator = { push, pop, getCurrentRoutes: () => stack } as unknown as Navigator;
/**
 * Fake timers don't advance by themselves, so waiting work needs this push after a step; `act`
 * lets React apply the updates.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(10));
const chosen = () => Object.values(selectChosenSeats(store.getState())).filter(value => value !== null);

async function open(route: RouteRecord<'SeatSelectPage' | 'SeatScannerPage'>, map: SeatMap) {
  global.fetch = jest.fn(async (url: string, { headers }: { headers: Record<string, string> }) => {
    if (url.endsWith('productdata')) {
      await new Promise<void>(answer => productRequests.push({ seat: headers['Tavlero-User-Seat'], answer }));
    }
    return {
      status: url.match(/seatmap|productdata/) ? 200 : 500,
      json: async () => (url.endsWith('seatmap') ? map : { products: [], features: [] }),
    };
  }) as never;
  stack = [route];
  // The id 'match' is the place that a scanned code has to name.
  store.dispatch(openDataSource({ id: 'match', name: 'Match', startTime: 0 }, 'EVENT'));
  store.dispatch(setRoute(route));
  const page = { navigator, openDrawer: jest.fn(), closeDrawer: jest.fn() };
  render(
    <Provider store={store}>
      <ScreenContext.Provider value={{ ...page, route }}>
        {route.title === 'SeatSelectPage' ? (
          <SeatSelectPage {...page} route={route} />
        ) : (
          <SeatScannerPage {...page} route={route} />
        )}
      </ScreenContext.Provider>
    </Provider>,
  );
  await settle();
}
/**
 * Answers the oldest waiting request and throws when none is waiting, so each call also proves
 * that a request was made.
 */
async function answerProducts() {
  productRequests.shift()!.answer();
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  store = createAppStore();
  productRequests = [];
  pop.mockClear();
  // Emptied in place, since the fake and these tests share the array.
  shownToasts.length = 0;
});

describe('the seat page', () => {
  it('fills levels without a choice, and goes on only with the products for that seat', async () => {
    // An opener that doesn't find its shops asks for them again.
    const onSubmit = jest.fn(() => void store.dispatch(loadProductsData('match')));
    // Sector, row and seat each offer one value, so saving works without a pick.
    await open(routeTo('SeatSelectPage', { onSubmit }), mapOf('7-7'));
    fireEvent.press(screen.getByText(texts.saveButton));
    expect(selectSubmittedRoute(store.getState())).toEqual(['A', '12', 7]);

    // Those that the event's page asked for.
    await answerProducts();
    // That answer wasn't for the request that names A:12:7, so the page still has to wait.
    expect(onSubmit).not.toHaveBeenCalled();
    expect(productRequests).toMatchObject([{ seat: 'A:12:7' }]);
    await answerProducts();
    // `onSubmit` itself asked for products again, and the answer to that mustn't call it a second
    // time.
    await answerProducts();
    expect(onSubmit).toHaveBeenCalledTimes(1);
    expect(pop).not.toHaveBeenCalled();
  });

  it('opens one scanner for two presses, and none without the camera', async () => {
    await open(routeTo('SeatSelectPage'), mapOf('1-9'));
    const pressTwice = async (granted: boolean) => {
      fakeCameraPermission.granted = granted;
      fireEvent.press(screen.getByText(texts.scan));
      fireEvent.press(screen.getByText(texts.scan));
      await settle();
      expect(store.getState().appSettingsReducer.get('isCameraAccess')).toBe(granted);
    };
    await pressTwice(false);
    fakeAlert.press(texts.cancel);
    expect(fakeAlert.shown).toBeNull();
    await pressTwice(true);
    // Four presses in all, but one scanner on the stack: the refused pair adds none, the granted
    // pair one.
    expect(stack.map(({ title }) => title)).toEqual(['SeatSelectPage', 'SeatScannerPage']);
  });
});

describe('the scanner', () => {
  // Shows the same code twice in a row; the second showing must change nothing.
  const scan = (code: string) =>
    act(() => {
      fakeCamera.show(code);
      fakeCamera.show(code);
    });

  // Each row gives the code, the values chosen and the toasts in order. Labels match without
  // regard to case, and a trailing slash is dropped. With A/13/7 matching stops at 13, so 13 and 7
  // each bring a toast.
  it.each<[string, unknown[], ('wrongScannedPrefixText' | 'wrongScannedSeatText')[]]>([
    ['match/a/12/7/', ['A', '12', 7], []],
    ['match', [], []],
    ['match/A/13/7', ['A'], ['wrongScannedSeatText', 'wrongScannedSeatText']],
    ['match/A/12/7/1', ['A', '12', 7], ['wrongScannedSeatText']],
    ['concert/A/12/7', [], ['wrongScannedPrefixText']],
  ])('reads %s once', async (code, seat, toasts) => {
    await open(routeTo('SeatScannerPage'), mapOf('1-9'));
    scan(`feldraven://seat/${code}`);
    expect(chosen()).toEqual(seat);
    expect(shownToasts.map(({ text }) => text)).toEqual(toasts.map(key => texts[key]));
    expect(pop).toHaveBeenCalledTimes(1);
    expect(fakeCamera.running).toBeNull();
  });

  it("takes no brand's code in the platform's own app", async () => {
    // This id switches the expected prefix, so splitting the text by it leaves one piece, no code
    // is parsed, and the alert appears instead of a toast.
    jest.replaceProperty(config, 'tavleroApplicationId', 'tavlero');
    await open(routeTo('SeatScannerPage'), mapOf('1-9'));
    scan('feldraven://seat/match/A');
    expect(fakeAlert.shown?.title).toBe(texts.wrongScannedPrefixTitle);
  });

  it('switches the light, and stops the camera under another page', async () => {
    await open(routeTo('SeatScannerPage'), mapOf('1-9'));
    fireEvent.press(screen.getByText(texts.toggleTorchButton));
    expect(fakeCamera.running?.torch).toBe(true);
    // Only the route in the store changes; the scanner stays rendered, yet its camera has to stop.
    act(() => void store.dispatch(setRoute(routeTo('CartPage'))));
    expect(fakeCamera.running).toBeNull();
  });
});

import type { StartData } from '@/api/records';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { selectRoute } from '@/core/navigation/routerReducer';
import { fetchData, type FetchFailure } from '@/core/requests/fetchData';
import { isBehind } from '@/core/requests/isBehind';
import { statusActionTable } from '@/core/requests/statusActionTable';
import { types } from '@/core/session/appActions';
import { getAppStartData, selectStartDataRequestStatus } from '@/core/session/selectors';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import { isSuccess } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { until } from '@/core/state/until';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { selectCouponsPage } from '@/features/coupons/state/couponsSelectors';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { applyStartData } from '@/features/signIn/state/applyStartData';
import { selectStampCardsPage } from '@/features/stampCards/state/stampCardsSelectors';
import { selectVenues } from '@/features/venues/state/venuesSelectors';
import { connectivity } from '@/platform/connectivity/connectivity';
import { getStartDataRequestParams } from './startUpWorkers';

const FIRST_WAIT = 10_000;
const LONGEST_WAIT = 300_000;

/** From these the app starts as a whole. */
const startPages: RouteTitle[] = ['LoadingPage', 'NetworkError', 'UnlockAppPage', 'UpdateRequiredError'];

const selectIsStarted = (state: RootState) => {
  const page = selectRoute(state)?.title;
  return page && !startPages.includes(page);
};

/**
 * For as long as the app runs, asks for the start data again whenever it is behind. Many guests may wait for the same
 * platform: each gives it more time after every failure, and not all the same. Only a start that succeeds shortens that.
 */
export function keepUp(store: AppStore) {
  let wait = FIRST_WAIT;
  let isWaiting = false;

  const catchUpInTime = async () => {
    if (isWaiting || !isBehind.get()) return;
    isWaiting = true;
    if (isSuccess(selectStartDataRequestStatus(store.getState()))) wait = FIRST_WAIT;
    while (isBehind.get()) {
      await until(store, selectIsStarted);
      const data = getAppStartData(store.getState());
      const isBack = (state: RootState) => getAppStartData(state) !== data;
      await until(store, isBack, (wait * (1 + Math.random())) / 2);
      // The guest has started the app anew, and the platform has answered.
      if (isBack(store.getState())) {
        wait = FIRST_WAIT;
        continue;
      }
      // The guest may be starting the app anew. Without a signal no question reaches the platform.
      if (!isBehind.get() || !selectIsStarted(store.getState()) || (await isOffline())) continue;
      isBehind.set(false);
      try {
        await catchUp(store);
        wait = FIRST_WAIT;
      } catch (failure) {
        const status = (failure as FetchFailure | undefined)?.http?.response.status;
        const closed = statusActionTable.get(String(status))?.({ type: types.GET_START_DATA.START }, {});
        if (closed) store.dispatch(closed);
        else isBehind.set(true);
        wait = Math.min(2 * wait, LONGEST_WAIT);
      }
    }
    isWaiting = false;
  };
  return isBehind.subscribe(() => void catchUpInTime());
}

const isOffline = () =>
  connectivity.get().then(
    ({ type }) => type === 'none',
    () => false,
  );

/** Brings the start data behind the open page, which shows neither that they are asked for nor that they didn't come. */
async function catchUp({ getState, dispatch }: AppStore) {
  const sessionLasts = watchSession(getState);
  const profile = selectUserProfile(getState());
  const { url, options, meta } = getStartDataRequestParams(getState());
  const { response } = await fetchData<StartData>(url, options, meta);
  if (!response || !sessionLasts()) return;
  if (selectUserProfile(getState()) !== profile) throw new Error('The guest may have signed in meanwhile');

  dispatch({ type: types.GET_START_DATA.SUCCESS, response });
  // The guest may have scrolled a list that is there, or loaded more of it.
  const state = getState();
  const unless = <List>(isKept: boolean, list: List) => (isKept ? undefined : list);
  applyStartData(dispatch, {
    ...response,
    events: unless(selectEvents(state).length > 0, response.events),
    venues: unless(selectVenues(state).length > 0, response.venues),
    coupons: unless(selectCouponsPage(state) > 0, response.coupons),
    stampcards: unless(selectStampCardsPage(state) > 0, response.stampcards),
  });
}

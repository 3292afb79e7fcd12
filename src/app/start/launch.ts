import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { Navigator, ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { reloadApp } from '@/core/navigation/uiReducer';
import { isBehind } from '@/core/requests/isBehind';
import { getStartData, init } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import { getAppStartData, getClientToken, getStartDataRequest } from '@/core/session/selectors';
import type { AppStore } from '@/core/state/hooks';
import { isError, isLoading, isSuccess } from '@/core/state/outcomes/requestStatus';
import { until } from '@/core/state/until';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { setTickets } from '@/features/tickets/state/ticketActions';
import { logError } from '@/platform/logError';
import { pause } from '@/platform/pause';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { isShutOut } from '../navigation/closedPages';
import { startPageRoute, UrlHandler } from '../navigation/UrlHandler';
import { fillStore, restoreOlderSession, restoreProfile, speakAsProfile } from './fillStore';
import { forgetLaunchLink, takeLaunchLink } from './launchLink';
import { launchTimes } from './launchTimes';

/** The loading page, and what it shows of a launch. */
export type Stage = Pick<ScreenProps<'LoadingPage'>, 'route' | 'navigator'> & {
  open: () => void;
  close: () => void;
  /** Has the next page drawn while the picture leaves; null takes that back. */
  drawAhead: (next: RouteRecord | null) => void;
};

/** The pages for answers that only the guest, or an update, can change. */
const pagesByStatus: Record<number, RouteRecord> = {
  423: _navPages.UnlockAppPage,
  426: _navPages.UpdateRequiredError,
};

let newest: Stage | undefined;

/** Android may close the app's window and keep its script: the next window has a launch, and a link, of its own. */
export function forgetLaunch(closed: Navigator | null) {
  // The next one may be open by now.
  if (newest?.navigator === closed) newest = undefined;
  forgetLaunchLink();
}

/**
 * One start of the app, from the session to the first page. The loading page is only its stage: from the menu the guest
 * may open a page above that, which is waited for, or one in its place, which then stays.
 */
export async function launch(store: AppStore, stage: Stage) {
  newest = stage;
  try {
    await beginSession(store, stage);
    await showPicture(stage);
    if (isReplaced(stage)) return;

    isBehind.set(false);
    store.dispatch(getStartData({ isUrgent: true }));
    await until(store, state => !isLoading(getStartDataRequest(state).status));
    if (isReplaced(stage)) return;
    const data = getAppStartData(store.getState());
    const obstacle = await takeAnswer(store);
    speakAsProfile(store);
    await untilBack(store, stage);

    const areMissing = () => getAppStartData(store.getState()) === data;
    if (obstacle && areMissing()) await closePicture(store, stage, obstacle);
    if (isReplaced(stage)) return;
    // They may have come behind a page that the guest had opened, also while the picture left.
    if (obstacle && areMissing()) goTo(stage, obstacle);
    else await openFirstPage(store, stage);
  } catch (error) {
    logError('Start', error);
    await untilBack(store, stage);
    goTo(stage, { ..._navPages.NetworkError });
  }
}

/** Ends once there is a client token. A device that can't give any has the start data asked for without. */
async function beginSession(store: AppStore, { route }: Stage) {
  const { dispatch, getState } = store;
  if (route.signOut) {
    // The page may be made anew, and the guest have signed in again by then.
    route.signOut = false;
    dispatch(reloadApp());
    dispatch(signOutSuccess());
  }
  const request = getStartDataRequest(getState());
  dispatch(init({ noDataLoading: true }));
  if (getClientToken(getState())) return;
  restoreOlderSession(dispatch).catch(error => logError('Session', error));
  await until(store, state => getClientToken(state) || getStartDataRequest(state) !== request);
}

async function showPicture(stage: Stage) {
  stage.open();
  // From the same moment as the first: a busy phone would be late for both.
  const shown = pause(2 * launchTimes.pause + launchTimes.move);
  await pause(launchTimes.pause);
  splashScreen.hide();
  await shown;
}

/** Fills the store with the start data, or else with the device's copies. Then it gives the page that says what is wrong. */
async function takeAnswer({ dispatch, getState }: AppStore) {
  const { status, data, error } = getStartDataRequest(getState());
  if (isSuccess(status)) {
    try {
      await fillStore(dispatch, data!);
      return null;
    } catch (reason) {
      logError('Start data', reason);
    }
  }
  await restoreProfile(dispatch);
  const refusal = (error as { response?: { status: number } } | null | undefined)?.response;
  const closed = isError(status) && refusal && pagesByStatus[refusal.status];
  if (closed) return { ...closed };
  isBehind.set(true);
  // The guest may be standing at the gate: the device's copy takes the list's place.
  dispatch(setTickets());
  return { ..._navPages.NetworkError };
}

/** The menu may have led the guest to a page above the first one. */
const untilBack = (store: AppStore, { navigator }: Stage) =>
  until(store, () => navigator.getCurrentRoutes().length === 1);

const isLeft = ({ navigator, route }: Stage) => navigator.getCurrentRoutes()[0] !== route;

/** A sign-out, or Back on Android, opens the next loading page, which begins a launch of its own. */
const isReplaced = (stage: Stage) =>
  stage !== newest || (isLeft(stage) && stage.navigator.getCurrentRoutes()[0]?.title === stage.route.title);

async function openFirstPage(store: AppStore, stage: Stage) {
  speakAsProfile(store);
  const link = await takeLaunchLink();
  const { emailVerifiedByUser, termsAccepted } = selectUserProfile(store.getState());
  if (emailVerifiedByUser && !termsAccepted) return goTo(stage, { ..._navPages.NewTermsAcceptance });
  if (!link) {
    const home = startPageRoute();
    await closePicture(store, stage, home);
    return goTo(stage, home);
  }
  try {
    new UrlHandler(link, store).handleUrl(!isLeft(stage));
  } catch (error) {
    // The handler has opened the start page by then.
    logError('Launch link', error);
  }
}

/** The guest may open another page meanwhile, and is waited for. */
async function closePicture(store: AppStore, stage: Stage, next: RouteRecord) {
  if (!isOnTop(stage)) return;
  stage.drawAhead(next);
  stage.close();
  await pause(2 * launchTimes.move);
  if (!isOnTop(stage)) stage.drawAhead(null);
  await untilBack(store, stage);
}

/** The guest's own choice of a first page holds, unless the app can't go on with it. */
function goTo(stage: Stage, next: RouteRecord) {
  const isNeeded = !isLeft(stage) || next.title !== config.UI_CONFIG.StartPage.id;
  if (isNeeded && !isReplaced(stage) && !isShutOut(stage.navigator)) stage.navigator.resetTo(next);
}

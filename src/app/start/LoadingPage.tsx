import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { namedImages } from '@/core/config/specificImages';
import { _navPages } from '@/core/navigation/_navPages';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { selectRoute } from '@/core/navigation/routerReducer';
import { reloadApp } from '@/core/navigation/uiReducer';
import { isBehind } from '@/core/requests/isBehind';
import { getStartData, init } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import { getAppStartData, getClientToken } from '@/core/session/selectors';
import { useAppDispatch, useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import type { RootState } from '@/core/state/RootState';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { setTickets } from '@/features/tickets/state/ticketActions';
import { afterFirstFrame } from '@/platform/afterFirstFrame';
import { logError } from '@/platform/logError';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { startPageRoute, UrlHandler } from '../navigation/UrlHandler';
import { fillStore, restoreOlderSession, restoreProfile, speakAsProfile } from './fillStore';
import { takeLaunchLink } from './launchLink';
import { stylize } from './loadingPageStyles';
import { useComingPage } from './useComingPage';
import { MovingImage, useLaunchAnimation } from './useLaunchAnimation';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    LoadingPage: { signOut?: boolean };
  }
}

const selectStartDataRequest = (state: RootState) => state.app.startDataRequest;

/** The pages for answers that only the guest, or an update, can change. */
const pagesByStatus: Record<number, RouteRecord> = {
  423: _navPages.UnlockAppPage,
  426: _navPages.UpdateRequiredError,
};

/** The launch picture. Behind it the session begins, the start data arrive, and the first page is chosen. */
export function LoadingPage(page: ScreenProps<'LoadingPage'>) {
  const { navigator, route } = page;
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const animation = useLaunchAnimation();
  const drawAhead = useComingPage(page);
  const left = useRef(false);

  const requestData = () =>
    animation.open(() => {
      isBehind.set(false);
      dispatch(getStartData());
    });

  const onMount = useEffectEvent(() => {
    if (route.signOut) {
      dispatch(reloadApp());
      dispatch(signOutSuccess());
    }
    dispatch(init({ noDataLoading: true }));
    if (getClientToken(store.getState())) requestData();
    else restoreOlderSession(dispatch).catch(error => logError('Session', error));
  });
  useEffect(() => afterFirstFrame(onMount), []);

  useStoreChange(getClientToken, (token, before) => {
    if (token && !before && isOnTop(page)) requestData();
  });

  /** The menu may have led the guest to a page above this one: the first page opens once they are back. */
  const onReturn = useRef(() => {});
  const untilSeen = async () => {
    if (!isOnTop(page)) await new Promise<void>(resolve => (onReturn.current = resolve));
  };
  useStoreChange(selectRoute, focused => focused === route && onReturn.current());

  const resetTo = async (target: RouteRecord) => {
    await untilSeen();
    navigator.resetTo({ ...target });
  };

  const leaveTo = async (target: RouteRecord) => {
    await untilSeen();
    const next = { ...target };
    drawAhead(next);
    await animation.close();
    if (!isOnTop(page)) drawAhead(null);
    await untilSeen();
    navigator.resetTo(next);
  };

  const openFirstPage = async () => {
    speakAsProfile(store);
    await untilSeen();
    const { data } = selectStartDataRequest(store.getState());
    const link = await takeLaunchLink();
    if (data?.user.emailVerifiedByUser && !data.user.termsAccepted)
      return resetTo(_navPages.NewTermsAcceptance);
    if (!link) return leaveTo(startPageRoute());
    try {
      new UrlHandler(link, store).handleUrl(true);
    } catch (error) {
      // The handler has opened the start page by then.
      logError('Launch link', error);
    }
  };

  const onFailure = async (status?: number) => {
    const closed = status && pagesByStatus[status];
    const data = getAppStartData(store.getState());
    if (!closed) isBehind.set(true);
    await restoreProfile(dispatch);
    speakAsProfile(store);
    if (closed) return leaveTo(closed);
    // The guest may be standing at the gate: the device's copy takes the list's place.
    dispatch(setTickets());
    await untilSeen();
    // They may have come behind the page that the guest has opened from the menu.
    const cameLater = getAppStartData(store.getState()) !== data;
    return cameLater ? openFirstPage() : leaveTo(_navPages.NetworkError);
  };

  /** One start opens one page: later start data are for the pages, not for this one. */
  const once = (open: () => Promise<void>) => {
    if (left.current) return;
    left.current = true;
    // Where the session could not be restored, the data came without the opening animation, which does this.
    splashScreen.hide();
    open().catch(error => {
      logError('Start', error);
      void resetTo(_navPages.NetworkError);
    });
  };

  useRequestOutcome(selectStartDataRequest, {
    onSuccess: ({ data }) =>
      once(async () => {
        try {
          await fillStore(dispatch, data!);
        } catch (error) {
          logError('Start data', error);
          return onFailure();
        }
        return openFirstPage();
      }),
    onFailure: ({ error }) =>
      once(() => onFailure((error as { response?: { status?: number } })?.response?.status)),
  });

  const { logo, loading_bg } = config.UI_CONFIG.StartPage;
  return (
    <View style={stylize('page')}>
      <View style={stylize('pictures')}>
        <MovingImage
          source={namedImages[loading_bg]}
          resizeMode="cover"
          style={[stylize('background'), animation.backgroundStyle]}
        />
        <MovingImage
          source={namedImages[logo]}
          resizeMode="contain"
          style={[stylize('logo'), animation.logoStyle]}
          accessibilityLabel={texts.appName}
        />
      </View>
    </View>
  );
}

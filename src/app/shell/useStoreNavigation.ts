import { useEffect, useEffectEvent } from 'react';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { redrawPages } from '@/core/navigation/redrawPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import { selectAppLanguage } from '@/core/session/appSettingsReducer';
import { getClientToken, selectStartDataRequestStatus } from '@/core/session/selectors';
import { useAppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { isSuccess } from '@/core/state/outcomes/requestStatus';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { onStoredElsewhere } from '@/platform/otherTabs/otherTabs';
import { toast } from '@/platform/toast/toast';
import { isShutOut } from '../navigation/closedPages';
import { cleanUpAfterSignOut } from './cleanUpAfterSignOut';

const ofUser = fieldsOf('userReducer');
const ofErrors = fieldsOf('errorReducer');
const ofRouter = fieldsOf('routerReducer');
const selectSignOutRequest = ofUser('signOutRequest');
const selectSignOutError = ofUser('signOutError');
const selectUnlockRequired = ofErrors('appUnlockRequired');
const selectUpdateRequired = ofErrors('appUpdateRequired');
const selectResetTo = ofRouter('resetToRoute');
const selectRedirect = ofRouter('specificRoute');
const selectRedirectMethod = ofRouter('redirectMethod');

/** Moves between pages on behalf of those who have no navigator: workers, links, timers, requests. */
export function useStoreNavigation(navigator: Navigator | null) {
  const store = useAppStore();

  useStoreChange(selectSignOutRequest, (running, wasRunning) => {
    if (running || !wasRunning || !navigator) return;
    if (selectSignOutError(store.getState())) toast.show(texts.signOutRequestFail);
    else void cleanUpAfterSignOut(store.dispatch, navigator);
  });

  // After a sign-out in another tab the next guest's token stands in the store: this tab goes on as that guest too.
  const onNewToken = useEffectEvent((token: string | null) => {
    const own = getClientToken(store.getState());
    if (own && token && token !== own) navigator?.resetTo(routeTo('LoadingPage', { signOut: true }));
  });
  useEffect(() => onStoredElsewhere(asyncStorage.CLIENT_TOKEN, token => onNewToken(token)), []);

  useStoreChange(selectAppLanguage, () => navigator && redrawPages(navigator));

  const closeFor = (page: RouteRecord) => {
    const open = navigator?.getCurrentRoutes().at(-1)?.title;
    // The loading page deals itself with what the server says to the start.
    const starting = open === 'LoadingPage' && !isSuccess(selectStartDataRequestStatus(store.getState()));
    if (!starting && open !== page.title) navigator?.resetTo({ ...page });
  };
  useStoreChange(selectUnlockRequired, required => required && closeFor(_navPages.UnlockAppPage));
  useStoreChange(selectUpdateRequired, required => required && closeFor(_navPages.UpdateRequiredError));

  // What was under way when the server shut the app out, such as a link's request, leads nowhere any more.
  useStoreChange(selectResetTo, route => {
    if (route && !isShutOut(navigator)) navigator?.resetTo(route);
  });
  useStoreChange(selectRedirect, route => {
    if (route && !isShutOut(navigator)) navigator?.[selectRedirectMethod(store.getState()) ?? 'push'](route);
  });
}

/*
 * Draws the events through the shared catalogue list and gives it what is particular to events:
 * their source, how a pressed one opens and whether it still may. It also decides whether a menu
 * button floats above the list. The store is read by hooks while drawing, but directly in the
 * press handler, which needs the state of that moment.
 */
import { use, useCallback, useContext } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { Navigator } from '@/core/navigation/Navigator';
import { PageInFront } from '@/core/navigation/PageInFront';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { CatalogueList } from '@/features/catalogue/components/CatalogueList';
import { openEventPage } from '@/features/catalogue/navigation/openEventPage';
import { selectHasFilters } from '@/features/catalogue/state/ListSource';
import { showAlert } from '@/platform/alert/alert';
import { toast } from '@/platform/toast/toast';
import { FloatingMenuButton } from '../components/FloatingMenuButton';
import { setEventMarketingPopUp } from '../state/eventsActions';
import { selectEventsError, selectNoEvents } from '../state/eventsSelectors';
import { eventsSource } from '../state/eventsSource';

type EventsPageProps = {
  navigator: Navigator;
  openDrawer?: () => void;
  /** Whether the list is a page by itself, with a menu button of its own. */
  navBar?: boolean;
};

/** The events that are on. */
export function EventsPage({ navigator, openDrawer, navBar = true }: EventsPageProps) {
  const store = useAppStore();
  const { getState, dispatch } = store;
  const isEmpty = useAppSelector(selectNoEvents);
  const hasFilters = useAppSelector(state => selectHasFilters(state, eventsSource));
  const safeTop = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // A list inside a tab page gets the button only while it is empty. Without `openDrawer` there is
  // none.
  const hasMenu = config.UI_CONFIG.EventsPage.NAVBAR.isShow && !!openDrawer && (navBar || isEmpty);

  const inFront = use(PageInFront);
  // Several lists can be mounted over one store and see the same error, so only the one in front
  // tells of it.
  useStoreChange(selectEventsError, hasFailed => hasFailed && inFront && toast.show(texts.getEventsError));

  const open = useCallback(
    (event: EventRecord, onReturn: () => void) => {
      // `onReturn` lets the list know that the guest is back. The pop-up's remembered id goes back
      // to null, so that a later visit does not find the id of this one.
      const onBackPress = () => {
        onReturn();
        dispatch(setEventMarketingPopUp(null));
        navigator.pop();
      };
      const openedFromVenue = selectRoute(getState())?.openedFromVenue;
      openEventPage(event, { store, navigator, params: { onBackPress, openedFromVenue } });
    },
    [store, getState, dispatch, navigator],
  );

  return (
    <View style={{ flex: 1, marginTop: navBar ? safeTop : 0 }}>
      <CatalogueList
        source={eventsSource}
        emptyText={texts.noEvents}
        appearDelay={200}
        openingTime={1000}
        open={open}
        canOpen={isStillOn}
        besideMenu={hasMenu}
      />
      {hasMenu && <FloatingMenuButton onEmptyPage={isEmpty && !hasFilters} onPress={openDrawer} />}
    </View>
  );
}

/** An event can end while the list is shown; the guest is then offered a newer list. */
function isStillOn({ endTime }: EventRecord, reload: () => void) {
  // A missing end time, or 0, never counts as over. Times are in milliseconds by the phone's
  // clock.
  if (!endTime || endTime >= Date.now()) return true;
  showAlert(texts.eventEndedPreventAlertTitle, texts.eventEndedPreventAlertText, [
    { text: texts.cancel, style: 'cancel' },
    { text: texts.ok, onPress: reload },
  ]);
  // The answer does not wait for the alert: OK only reloads, and the guest has to press an event
  // again.
  return false;
}

import {
  Suspense,
  useCallback,
  useContext,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { selectStartPageTab, setStartPageTab } from '@/core/navigation/uiReducer';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { EventsPage } from '@/features/events/screens/EventsPage';
import { VenuesList } from '@/features/venues/screens/VenuesList';
import { CouponsPage } from '@/features/coupons/screens/CouponsPage';
import { setStartPageRouteByPn } from '@/features/notifications/state/pushNotificationActions';
import { selectStartPageRoute } from '@/features/notifications/state/pushNotificationReducer';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { Loader } from '@/ui/Loader';
import { FrontPageTab } from '../components/FrontPageTab';
import { stylize } from '../components/startPageStyles';
import { StartPageTabBar, type StartPageTabBarHandle } from '../components/StartPageTabBar';
import { tabPages } from '@/core/navigation/tabPages';

/** A page that a tapped push message asked for opens once the guest has seen where it lies. */
const WAITING_PAGE_DELAY = 1000;

/** The guest's home: the front page, the venues, the coupons and the events, side by side. */
export function ZefStartPage({ navigator, openDrawer }: ScreenProps) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const selectedPage = useAppSelector(selectStartPageTab);
  const [firstPage] = useState(selectedPage);
  // The page that the guest sees is drawn first, the others right after it.
  const allPages = useDeferredValue(true, false);
  const pager = useRef<PagerHandle>(null);
  const tabBar = useRef<StartPageTabBarHandle>(null);
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;

  const setPage = useCallback(
    (page: number) => {
      pager.current?.setPage(page);
      // On iOS the tab follows the pager.
      if (Platform.OS !== 'ios') dispatch(setStartPageTab(page));
    },
    [dispatch],
  );

  const onPageSelected = (page: number) => {
    if (page === selectStartPageTab(store.getState())) return;
    tabBar.current?.scrollToTab(page);
    dispatch(setStartPageTab(page));
  };

  // Other pages choose a tab too.
  useStoreChange(selectStartPageTab, setPage);

  const openWaitingPage = useEffectEvent(() => {
    const route = selectStartPageRoute(store.getState());
    if (!route) return;
    dispatch(setStartPageRouteByPn(null));
    navigator.push({ ...route });
  });
  useEffect(() => {
    const timer = setTimeout(() => openWaitingPage(), WAITING_PAGE_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // Made once: another tab draws none of them anew.
  const pages = useMemo(
    () => [
      <FrontPageTab
        key={tabPages.FrontPageTab.id}
        navigator={navigator}
        openRestaurantsTab={() => setPage(tabPages.RestaurantsPage.page)}
        openOffersPage={() => setPage(tabPages.OffersPage.page)}
        openEventsPage={() => setPage(tabPages.EventsPageTab.page)}
      />,
      <VenuesList key={tabPages.RestaurantsPage.id} navigator={navigator} />,
      <CouponsPage key={tabPages.OffersPage.id} navigator={navigator} />,
      <EventsPage key={tabPages.EventsPageTab.id} navigator={navigator} navBar={false} />,
    ],
    [navigator, setPage],
  );

  return (
    <View style={[stylize('page'), { paddingTop: top }]}>
      <StartPageTabBar ref={tabBar} onMenuPress={openDrawer} selectedPage={selectedPage} setPage={setPage} />
      <Pager ref={pager} initialPage={firstPage} onPageSelected={onPageSelected}>
        {pages.map((page, index) => (
          <Suspense key={page.key} fallback={<Loader style={stylize('page')} />}>
            {(allPages || index === firstPage) && page}
          </Suspense>
        ))}
      </Pager>
    </View>
  );
}

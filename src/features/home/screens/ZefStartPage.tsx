import { useContext, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { tabPages } from '@/core/navigation/tabPages';
import { selectStartPageTab } from '@/core/navigation/uiReducer';
import { useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { CouponsPage } from '@/features/coupons/screens/CouponsPage';
import { EventsPageTab } from '@/features/events/screens/EventsPageTab';
import { VenuesList } from '@/features/venues/screens/VenuesList';
import { FrontPageTab } from '../components/FrontPageTab';
import { StartPager } from '../components/StartPager';
import { stylize } from '../components/startPageStyles';
import { StartPageTabBar, type StartPageTabBarHandle } from '../components/StartPageTabBar';
import { useStoredTab } from '../hooks/useStoredTab';
import { useWaitingPushRoute } from '../hooks/useWaitingPushRoute';

/** The guest's home: the front page, the venues, the coupons and the events, side by side. */
export function ZefStartPage({ navigator, route, openDrawer }: ScreenProps) {
  const selectedPage = useAppSelector(selectStartPageTab);
  const { pager, firstPage, setPage, onPageSelected } = useStoredTab(Object.keys(tabPages).length);
  const tabBar = useRef<StartPageTabBarHandle>(null);
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;

  const onTurned = (page: number) => {
    if (page !== selectedPage) tabBar.current?.scrollToTab(page);
    onPageSelected(page);
  };

  // Other pages choose a tab too.
  useStoreChange(selectStartPageTab, setPage);
  useWaitingPushRoute(navigator);

  // Made once: another tab draws none of them anew.
  const pages = useMemo(
    () => [
      <FrontPageTab
        key={tabPages.FrontPageTab.id}
        navigator={openingOnce({ navigator, route })}
        openRestaurantsTab={() => setPage(tabPages.RestaurantsPage.page)}
        openOffersPage={() => setPage(tabPages.OffersPage.page)}
        openEventsPage={() => setPage(tabPages.EventsPageTab.page)}
      />,
      <VenuesList key={tabPages.RestaurantsPage.id} navigator={navigator} />,
      <CouponsPage key={tabPages.OffersPage.id} />,
      <EventsPageTab key={tabPages.EventsPageTab.id} navigator={navigator} />,
    ],
    [navigator, route, setPage],
  );

  return (
    <View style={[stylize('page'), { paddingTop: top }]}>
      <StartPageTabBar ref={tabBar} onMenuPress={openDrawer} selectedPage={selectedPage} setPage={setPage} />
      <StartPager ref={pager} pages={pages} initialPage={firstPage} onPageSelected={onTurned} />
    </View>
  );
}

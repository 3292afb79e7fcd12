import { useContext, useMemo, useState } from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { selectStartPageTab } from '@/core/navigation/uiReducer';
import { useAppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { useStoreChange } from '@/core/state/useStoreChange';
import { EventsPageTab } from '@/features/events/screens/EventsPageTab';
import { VenuesList } from '@/features/venues/screens/VenuesList';
import { StartPager } from '../components/StartPager';
import { TwoTabBar } from '../components/twoTabs/TwoTabBar';
import { stylize } from '../components/twoTabs/twoTabStyles';
import { useStoredTab } from '../hooks/useStoredTab';
import { useWaitingPushRoute } from '../hooks/useWaitingPushRoute';

const selectIsInFront = (state: RootState) => selectRoute(state)?.title === 'StartPage';

/** The events and the venues side by side; in a build without tabs, the events alone. */
export function StartPage({ navigator, openDrawer }: ScreenProps) {
  const { getState } = useAppStore();
  const hasTabs = config.startPageTabsEnabled;
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;

  // Made once: another tab draws none of them anew.
  const pages = useMemo(
    () => [
      <EventsPageTab
        key="EventsPageTab"
        navigator={navigator}
        openDrawer={openDrawer}
        renderNavBar={!hasTabs}
      />,
      ...(hasTabs ? [<VenuesList key="VenuesPageTab" navigator={navigator} />] : []),
    ],
    [navigator, openDrawer, hasTabs],
  );
  const { pager, firstPage, hasTab, setPage, onPageSelected } = useStoredTab(pages.length);
  const [selectedPage, setSelectedPage] = useState(firstPage);

  /** A tab that this page lacks moves neither the pager nor the mark. */
  const follow = (tab: number) => {
    if (!hasTab(tab)) return;
    setSelectedPage(tab);
    pager.current?.setPage(tab);
  };
  useStoreChange(selectStartPageTab, follow);
  useStoreChange(selectIsInFront, isInFront => {
    if (isInFront && Platform.OS === 'ios') follow(selectStartPageTab(getState()));
  });
  useWaitingPushRoute(navigator);

  return (
    <View style={[stylize('page'), hasTabs && { paddingTop: top }]}>
      <TwoTabBar visible={hasTabs} selectedPage={selectedPage} setPage={setPage} onMenuPress={openDrawer} />
      <StartPager ref={pager} pages={pages} initialPage={firstPage} onPageSelected={onPageSelected} />
    </View>
  );
}

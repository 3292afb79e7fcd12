import { useContext, useMemo } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { selectStartPageTab } from '@/core/navigation/uiReducer';
import { useAppSelector } from '@/core/state/hooks';
import { VenuesList } from '@/features/venues/screens/VenuesList';
import { BrandFrontPageTab } from '../components/moravel/BrandFrontPageTab';
import { BrandStartTabBar } from '../components/moravel/BrandStartTabBar';
import { stylize } from '../components/moravel/moravelStyles';
import { StartPager } from '../components/StartPager';
import { useStoredTab } from '../hooks/useStoredTab';
import { useWaitingPushRoute } from '../hooks/useWaitingPushRoute';

/** The brand's highlights and its venues, side by side. A tab that another page stores moves only the mark. */
export function MoravelStartPage({ navigator, route, openDrawer }: ScreenProps) {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const selectedPage = useAppSelector(selectStartPageTab);

  // Made once: another tab draws none of them anew.
  const pages = useMemo(
    () => [
      <BrandFrontPageTab key="front" navigator={openingOnce({ navigator, route })} />,
      <VenuesList key="shops" navigator={navigator} />,
    ],
    [navigator, route],
  );
  const { pager, firstPage, setPage, onPageSelected } = useStoredTab(pages.length);
  useWaitingPushRoute(navigator);

  return (
    <View style={[stylize('page'), { paddingTop: top }]}>
      <BrandStartTabBar page={selectedPage} onTabPress={setPage} onMenuIconPress={openDrawer} />
      <StartPager ref={pager} pages={pages} initialPage={firstPage} onPageSelected={onPageSelected} />
    </View>
  );
}

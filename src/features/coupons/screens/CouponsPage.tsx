import { FlatList, View } from 'react-native';
import { config } from '@/core/config/config';
import { tabPages } from '@/core/navigation/tabPages';
import { selectStartPageTab } from '@/core/navigation/uiReducer';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { EmptyListView } from '@/features/catalogue/components/EmptyListView';
import { FreeSpaceInList } from '@/features/catalogue/components/FreeSpaceInList';
import { useEndReached } from '@/features/catalogue/hooks/useEndReached';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { CouponListRow } from '../components/list/CouponListRow';
import { stylize, stylizeConst } from '../components/list/pictureRowStyles';
import { useCouponPresses } from '../hooks/useCouponPresses';
import { getAllCoupons, loadCouponsPage } from '../state/couponsActions';
import {
  selectCoupons,
  selectCouponsPage,
  selectCouponsPageCount,
  selectCouponsPageLoading,
  selectCouponsRefreshing,
} from '../state/couponsSelectors';

/** The guest's coupons: a page of its own, and a tab of the home page. */
export function CouponsPage() {
  const { getState, dispatch } = useAppStore();
  const coupons = useAppSelector(selectCoupons);
  const isLoading = useAppSelector(
    state => selectCouponsRefreshing(state) || selectCouponsPageLoading(state),
  );
  const hasSpacer = useAppSelector(state => selectCouponsPage(state) < selectCouponsPageCount(state));

  const reload = () => dispatch(config.pagination ? loadCouponsPage(0) : getAllCoupons());
  useStoreChange(selectStartPageTab, tab => tab === tabPages.OffersPage.page && reload());

  const end = useEndReached(() => {
    const state = getState();
    const next = selectCouponsPage(state) + 1;
    const isThere = config.pagination && next < selectCouponsPageCount(state);
    if (isThere && !selectCouponsPageLoading(state)) dispatch(loadCouponsPage(next));
  });

  const { open, activate } = useCouponPresses();

  if (coupons.length === 0) {
    return (
      <EmptyListView
        errorText={texts.noCouponsText}
        iconLabel={texts.refreshButton}
        onIconPress={() => dispatch(getAllCoupons())}
      />
    );
  }
  const totalCount = coupons.length + Number(hasSpacer);
  return (
    <View style={stylize('page')}>
      <FlatList
        data={coupons}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <CouponListRow
            coupon={item}
            index={index}
            totalCount={totalCount}
            onPress={open}
            activate={activate}
          />
        )}
        ListFooterComponent={hasSpacer ? FreeSpaceInList : null}
        initialNumToRender={4}
        windowSize={7}
        // A tilted row is still seen when its own frame has left the list.
        removeClippedSubviews={false}
        scrollEventThrottle={16}
        // Not by the content's size: the few rows that are drawn first would pass for the list's end.
        onLayout={end.onLayout}
        onScroll={end.onScroll}
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={reload} {...refreshColorsOf(stylizeConst)} />
        }
      />
    </View>
  );
}

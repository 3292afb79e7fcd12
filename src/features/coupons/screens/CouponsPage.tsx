/*
 * Draws the coupons as a list that can be pulled down to refresh, or an empty view with a refresh
 * button when there are none. What it shows comes from the coupons slice through selectors, and
 * what it asks for goes out as dispatched requests, so a reply reaches the rows by way of the
 * store. `useNextPages` supplies the list props for further pages, and `useCouponPresses` the
 * handlers that the rows call.
 */
import { FlatList, View } from 'react-native';
import { config } from '@/core/config/config';
import { tabPages } from '@/core/navigation/tabPages';
import { selectStartPageTab } from '@/core/navigation/uiReducer';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useNextPages, type PagedSource } from '@/core/state/outcomes/useNextPages';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { EmptyListView } from '@/features/catalogue/components/EmptyListView';
import { FreeSpaceInList } from '@/features/catalogue/components/FreeSpaceInList';
import {
  rowLayout,
  stylize,
  stylizeConst,
} from '@/features/catalogue/components/pictureRow/pictureRowStyles';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { CouponListRow } from '../components/list/CouponListRow';
import { useCouponPresses } from '../hooks/useCouponPresses';
import { getAllCoupons, loadCouponsPage } from '../state/couponActions';
import {
  selectCoupons,
  selectCouponsPage,
  selectCouponsPageCount,
  selectCouponsPageLoading,
  selectCouponsRefreshing,
} from '../state/couponsSelectors';

/**
 * Defined outside the component, so that the hook gets the same object in every render.
 */
const pages: PagedSource = {
  selectItems: selectCoupons,
  selectPage: selectCouponsPage,
  selectPageCount: selectCouponsPageCount,
  selectLoading: selectCouponsPageLoading,
  loadPage: loadCouponsPage,
};

/** The guest's coupons: a page of its own, and a tab of the home page. */
export function CouponsPage() {
  const dispatch = useAppDispatch();
  const coupons = useAppSelector(selectCoupons);
  const isLoading = useAppSelector(
    state => selectCouponsRefreshing(state) || selectCouponsPageLoading(state),
  );
  // A whole list is page 0 of 0 and gets no spacer. In a paged list of 3 pages the spacer is there
  // on page 0, and still on page 2, as 2 < 3.
  const hasSpacer = useAppSelector(state => selectCouponsPage(state) < selectCouponsPageCount(state));

  // With pagination the answer for page 0 replaces the list, so pages loaded after it are dropped
  // and load again.
  const reload = () => dispatch(config.pagination ? loadCouponsPage(0) : getAllCoupons());
  useStoreChange(selectStartPageTab, tab => tab === tabPages.OffersPage.page && reload());

  const nextPages = useNextPages(pages);
  const { open, activate } = useCouponPresses();

  // This return has to stay below the hooks: React needs them called in the same order in every
  // render.
  if (coupons.length === 0) {
    return (
      <EmptyListView
        errorText={texts.noCouponsText}
        iconLabel={texts.refreshButton}
        onIconPress={() => dispatch(getAllCoupons())}
      />
    );
  }
  // The spacer counts as one more row: 5 coupons and a spacer make 6. The rows and `getItemLayout`
  // get the same total, so that drawn and computed positions rest on one number.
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
        // Otherwise the few rows that are drawn first would pass for the list's end.
        getItemLayout={(_, index) => rowLayout(index, totalCount)}
        {...nextPages}
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={reload} {...refreshColorsOf(stylizeConst)} />
        }
      />
    </View>
  );
}

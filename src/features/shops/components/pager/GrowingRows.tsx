/*
 * Shows a growing slice of a shop's rows. Scrolling near the end sets a flag, an effect waits a
 * moment and then raises the page number, and the longer slice brings the next rows in. The same
 * scroll events drive scrollY, which the caller owns and uses to move the header above the list.
 */
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import {
  Animated,
  Platform,
  View,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { ShopRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { AnimatedFlatList } from '@/platform/AnimatedFlatList/AnimatedFlatList';
import { nativeDriver } from '@/ui/animationDriver';
import { Loader } from '@/ui/loaders/Loader';
import { Text } from '@/ui/Text';
import { useBuy } from '../../hooks/useBuy';
import type { ProductRow } from '../../rules/productRows';
import { ProductCard } from '../productCard/ProductCard';
import { stylize, stylizeConst } from '../productsPageStyles';

/**
 * Used only when the configuration gives no size.
 */
const defaultPaginationSize = 15;
/**
 * In milliseconds, during which the loader stands at the end of the list.
 */
const paginationUpdateDelay = 500;
/** So near to its end, the list asks for more rows. */
const paginatedBottomOffset = 30;

type GrowingRowsProps = {
  shop: ShopRecord;
  rows: ProductRow[];
  scrollY: Animated.Value;
  /** Room for the header, which lies over the list. */
  top: number;
};

/** A shop's rows: some at first, and more each time the guest reaches their end. */
export const GrowingRows = memo(function GrowingRows({ shop, rows, scrollY, top }: GrowingRowsProps) {
  const buy = useBuy(shop);
  // Kept in one state so that both change at once: the update that adds a page also ends the
  // asking.
  const [{ page, asked }, setPaging] = useState({ page: 1, asked: false });
  // With 40 rows and a size of 15, the guest sees 15, then 30, then all 40, since slice stops at
  // the end. The loader goes away with the last rows.
  const shownCount = page * (config.paginationDefaultSizeProducts ?? defaultPaginationSize);
  const shown = useMemo(() => rows.slice(0, shownCount), [rows, shownCount]);

  // Further scrolling leaves both dependencies as they are, so it does not restart the wait.
  // Leaving the list cancels it.
  useEffect(() => {
    if (!asked) return;
    const timer = setTimeout(() => setPaging({ page: page + 1, asked: false }), paginationUpdateDelay);
    return () => clearTimeout(timer);
  }, [asked, page]);

  // A shop whose rows are gone shows its whole header again.
  useEffect(() => () => scrollY.setValue(0), [scrollY]);

  // Made once for each scrollY, so that the animated event is not attached anew whenever rows are
  // added.
  const onScroll = useMemo(() => {
    const listener = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
      // What is still below the visible part: a content of 1000, a view of 600 and an offset of
      // 375 leave 25, which is within 30 and asks for more.
      const left = contentSize.height - layoutMeasurement.height - contentOffset.y;
      // Returning the same object while already asked lets React skip the update, which matters as
      // scroll events come in quick succession.
      if (left <= paginatedBottomOffset) setPaging(now => (now.asked ? now : { ...now, asked: true }));
    };
    return Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      ...nativeDriver,
      listener,
    });
  }, [scrollY]);

  // A row with a product becomes a card, any other a heading with its text. The callback changes
  // only with the shop's id or buy, so adding a page does not force the rows already shown to be
  // drawn again.
  const renderItem = useCallback<ListRenderItem<ProductRow>>(
    ({ item }) =>
      'product' in item ? (
        <ProductCard product={item.product} productCategory={shop.id} onAddToCart={buy} />
      ) : (
        <Text role="heading" style={stylize('productCategoryName')}>
          {item.text}
        </Text>
      ),
    [shop.id, buy],
  );

  return (
    <AnimatedFlatList
      data={shown}
      renderItem={renderItem}
      ListHeaderComponent={<View style={{ height: top }} />}
      ListFooterComponent={
        shown.length < rows.length ? (
          <View style={stylize('loaderRow')}>
            <Loader color={stylizeConst('COLOR_LOADER')} />
          </View>
        ) : null
      }
      onScroll={onScroll}
      scrollEventThrottle={16}
      bounces={false}
      windowSize={Platform.OS === 'ios' ? 3 : 21}
      // Few rows at a time, so that no frame has to wait for them.
      initialNumToRender={6}
      maxToRenderPerBatch={4}
    />
  );
});

/*
 * Ties the pager, the shop headers and the arrows together. A swipe reports its page, which
 * becomes the selected one and reaches the dots and arrows. If the selected page changes in
 * another way, an effect moves the pager after it. Each shop has one scroll value, which its list
 * drives and its header follows, as do the arrows for the shop in view.
 */
import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { FeatureRecord, ShopRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppDispatch } from '@/core/state/hooks';
import { useAddRefusedAlert } from '@/features/cart/hooks/useAddRefusedAlert';
import { setLastVisitedShop } from '@/features/dataSource/state/featureActions';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { useOpenProducts } from '../../hooks/useOpenProducts';
import { useSelectedShop } from '../../hooks/useSelectedShop';
import { stylize } from '../productsPageStyles';
import { CornerButtons } from './CornerButtons';
import { ShopHeader } from './ShopHeader';
import { ShopProductList } from './ShopProductList';
import { SlideArrows } from './SlideArrows';

type ShopPagerProps = { shops: ShopRecord[]; first: ShopRecord | undefined; feature?: FeatureRecord };

/** Shops side by side, a page for each. */
export function ShopPager({ shops, first, feature }: ShopPagerProps) {
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const products = useOpenProducts();
  const { page, selectPage } = useSelectedShop(shops, first, feature);
  useAddRefusedAlert();

  const pager = useRef<PagerHandle>(null);
  // Fixed at the first render; the pager is later moved through its handle.
  const [initialPage] = useState(page);
  // Holds only the part of a page that a swipe has covered: position 1.25 gives 0.25, and a pager
  // at rest on any page gives 0.
  const [offset] = useState(() => new Animated.Value(0));
  // The function is passed, not called: React runs it once and keeps the lookup it returns.
  // Calling it here would build an unused Map at every render.
  const [scrollOf] = useState(scrollValues);
  const paddingTop = useContext(SafeAreaInsetsContext)?.top ?? 0;

  // Where the pager itself has come to rest. Any other page is one that a refresh has moved the shop to.
  const restsOn = useRef(page);
  // Runs before the screen is painted, so the guest does not see a neighbouring shop flash by. If
  // a refresh moves the shop from page 2 to page 1, the pager still rests on 2 and is set to 1
  // without a slide. After a swipe both are equal and nothing moves.
  useLayoutEffect(() => {
    if (restsOn.current !== page) pager.current?.setPage(page, { animated: false });
    restsOn.current = page;
  }, [page]);

  const onPageSelected = (position: number) => {
    // Must be noted before the selection changes, or the effect above would take the guest's own
    // swipe for a move by a refresh.
    restsOn.current = position;
    selectPage(position);
  };

  const chooseShop = () => {
    if (!isOnTop(screen)) return;
    const { navigator } = screen;
    dispatch(setLastVisitedShop(null));
    // The route at -2 is the screen beneath this one. If it is the list of shops, or there is no
    // feature to build a list from, going back is enough. Otherwise the list takes this screen's
    // place, so that going back from it does not lead here again.
    if (!feature || navigator.getCurrentRoutes().at(-2)?.title === 'ShopsContainer') navigator.pop();
    else navigator.replace(routeTo('ShopsContainer', { shops, feature }));
  };

  // Undefined when there are no shops, in which case the arrows are left out.
  const shown = shops[page];
  return (
    <View style={[stylize('productsListPageContainer'), { paddingTop }]}>
      <View style={stylize('pageContainer')}>
        <Pager
          ref={pager}
          initialPage={initialPage}
          onPageScroll={position => offset.setValue(position - Math.floor(position))}
          onPageSelected={onPageSelected}
        >
          {shops.map(shop => (
            <ShopProductList
              key={shop.id}
              shop={shop}
              products={products}
              scrollY={scrollOf(shop)}
              header={
                <ShopHeader
                  shop={shop}
                  pagesCount={shops.length}
                  selectedPage={page}
                  chooseShop={chooseShop}
                />
              }
            />
          ))}
        </Pager>
        {shown && shops.length > 1 && (
          <SlideArrows
            page={page}
            shopsCount={shops.length}
            offset={offset}
            scrollY={scrollOf(shown)}
            slideTo={target => pager.current?.setPage(target)}
          />
        )}
        <CornerButtons />
      </View>
    </View>
  );
}

/** How far each shop's list is scrolled. By id, so that a refresh leaves the headers where they are. */
function scrollValues() {
  const values = new Map<string, Animated.Value>();
  return ({ id }: ShopRecord) => {
    // Made at the first request and the same from then on, so the list, the header and the arrows
    // share one value however often the pager renders.
    const value = values.get(id) ?? new Animated.Value(0);
    values.set(id, value);
    return value;
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { FeatureRecord, ShopRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { setLastVisitedShop } from '@/features/dataSource/state/featureActions';
import { selectDataSourceType } from '@/features/dataSource/state/mainSelectors';

/**
 * The page of the shop that the guest is in, which a refresh may move or take away. A guest who sees their
 * shop go is led to the others; one who is elsewhere meanwhile comes back to the shop in its place.
 */
export function useSelectedShop(shops: ShopRecord[], first: ShopRecord | undefined, feature?: FeatureRecord) {
  const screen = useScreen();
  const { getState, dispatch } = useAppStore();
  const focused = useAppSelector(state => selectRoute(state) === screen.route);
  const [selected, setSelected] = useState({ id: first?.id, page: 0 });

  const index = shops.findIndex(({ id }) => id === selected.id);
  const isGone = index < 0;
  const page = isGone ? (selected.page < shops.length ? selected.page : 0) : index;
  const shop = shops[page];
  if (shop && (isGone ? !focused : page !== selected.page)) setSelected({ id: shop.id, page });

  const leave = useEffectEvent(() => {
    const { navigator } = screen;
    if (!feature || !isOnTop(screen)) return;
    if (shop) navigator.replace(routeTo('ShopsContainer', { feature, shops }));
    else if (selectDataSourceType(getState()) === 'VENUE') navigator.pop();
    else navigator.replace(routeTo('MainPage'));
  });
  useEffect(() => {
    if (isGone && focused) leave();
  }, [isGone, focused]);

  const selectPage = (position: number) => {
    const id = shops[position]?.id;
    if (id === undefined) return;
    setSelected({ id, page: position });
    dispatch(setLastVisitedShop(id));
  };
  return { page, selectPage };
}

import type { SubmitOrderReply } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import { REDIRECT_VIEW_TYPES } from '../rules/redirectViewTypes';
import { orderDetailsRoute } from './orderDetailsRoute';

function routeAfter(result: SubmitOrderReply | null): RouteRecord {
  const info = { showInfo: true, infoTitle: result?.title ?? '', infoText: result?.description ?? '' };
  switch (result?.redirectView) {
    case REDIRECT_VIEW_TYPES.MESSAGE:
      return routeTo('PurchasedOrderResultPage');
    case REDIRECT_VIEW_TYPES.DETAILS:
      return orderDetailsRoute(result.submittedOrder, { ...info, isActiveOrder: true });
    case REDIRECT_VIEW_TYPES.LIST:
      return routeTo('OrdersListPage', { ...info, topInfoHint: false, bottomInfoHint: false });
    default:
      return routeTo('OrdersListPage', { showInfo: true, topInfoHint: true, bottomInfoHint: true });
  }
}

/** Puts the page that the server names in the place of the one that paid. Null: the order came bare. */
export function onPurchaseSuccess(result: SubmitOrderReply | null, navigator: Pick<Navigator, 'replace'>) {
  navigator.replace(routeAfter(result));
}

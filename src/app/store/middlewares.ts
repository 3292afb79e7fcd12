import { createConfigurationMiddleware } from '@/core/config/configurationMiddleware';
import { apiCallMiddleware } from '@/core/requests/apiCallMiddleware';
import { requestResolverMiddleware } from '@/core/requests/requestResolverMiddleware';
import type { AppMiddleware } from '@/core/state/middleware';
import { newestPressMiddleware } from '@/core/state/outcomes/newestPress';
import { selectorsMiddleware } from '@/core/state/selectorsMiddleware';
import { textsMiddleware } from '@/core/texts/textsMiddleware';
import { recommendLinkExpiryMiddleware } from '@/features/account/state/recommendLinkExpiryMiddleware';
import { analyticsMiddleware } from '@/features/analytics/state/analyticsMiddleware';
import { cartGuardMiddleware } from '@/features/cart/state/cartGuardMiddleware';
import { selectedCardMirror } from '@/features/cart/state/selectedCardMirror';
import { lostCouponAnswer } from '@/features/coupons/state/lostCouponAnswer';
import { lostPurchaseAnswer } from '@/features/membership/state/lostPurchaseAnswer';
import { lostCardAnswer } from '@/features/payments/state/lostCardAnswer';
import { lostTicketAnswer } from '@/features/tickets/state/lostTicketAnswer';
import { ticketsStorageMiddleware } from '@/features/tickets/state/ticketsStorageMiddleware';
import { ThemeManager } from '@/theme/ThemeManager';
import { filterSyncMiddleware } from './acrossFeatures/filterSyncMiddleware';

/**
 * Every action passes them in this order, then the workers' runner, the slices and the workers. The first
 * two turn a request action into its outcome, so that all others see X_REQUEST, X_SUCCESS and X_FAILURE.
 */
export const middlewareList: AppMiddleware[] = [
  apiCallMiddleware,
  requestResolverMiddleware,
  newestPressMiddleware,
  lostTicketAnswer,
  lostCouponAnswer,
  lostCardAnswer,
  lostPurchaseAnswer,
  cartGuardMiddleware,
  analyticsMiddleware,
  textsMiddleware,
  createConfigurationMiddleware(designMode => {
    ThemeManager.designMode = designMode;
  }),
  recommendLinkExpiryMiddleware,
  filterSyncMiddleware,
  selectorsMiddleware,
  ticketsStorageMiddleware,
  selectedCardMirror,
];

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { isRefusal } from '@/core/requests/lostAnswer';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { setDiscountAccount } from '@/features/account/state/userActions';
import { copyOrderedCart } from '@/features/cart/cartCopy/copyOrderedCart';
import { ask } from '@/features/cart/purchase/questions';
import { setDeliveryTime } from '@/features/cart/state/cartActions';
import { onPurchaseSuccess } from '@/features/orders/navigation/onPurchaseSuccess';
import { setOrderInfo } from '@/features/orders/state/orderActions';
import {
  cancelSiirtoPurchasing,
  refreshSiirtoPurchasingStatus,
} from '@/features/payments/state/siirtoActions';
import {
  selectCancelSiirtoRequest,
  selectRefreshSiirtoRequest,
  selectSiirtoOrderRequest,
} from '@/features/payments/state/siirtoPurchasing';
import { backButton } from '@/platform/backButton/backButton';
import { links } from '@/platform/links/links';
import { toast } from '@/platform/toast/toast';
import { isReturnLink, isUnknownOrder, settles } from '../rules/bankOrder';

const wasSent = (payload: Partial<SubmitOrderPayload>): payload is SubmitOrderPayload => !!payload.items;

/** Waits until the order that was submitted last is paid or cancelled, and then leads on. */
export function useBankPayment(screen: ScreenProps) {
  const store = useAppStore();
  // Kept: a sign-out empties the slice while the page is still drawn.
  const [{ data: siirtoOrder, payload }] = useState(() => selectSiirtoOrderRequest(store.getState()));
  const orderId = siirtoOrder?.submittedOrder?.id ?? '';
  const cancelling = useAppSelector(state => isLoading(selectCancelSiirtoRequest(state).status));
  const refreshing = useAppSelector(state => isLoading(selectRefreshSiirtoRequest(state).status));
  const [ending, setEnding] = useState<SubmitOrderReply | 'cancelled'>();
  const ended = useRef(false);
  const asking = useRef(false);
  const cancelInDoubt = useRef(false);

  // Every reply counts, not only the one that ends a request: the push and the return link ask at once.
  useStoreChange(selectRefreshSiirtoRequest, ({ data: reply }) => {
    if (ended.current || !settles(reply, orderId) || !wasSent(payload)) return;
    ended.current = true;
    store.dispatch(setOrderInfo(reply, payload));
    const { discountAccount } = reply.submittedOrder;
    if (discountAccount) store.dispatch(setDiscountAccount(discountAccount));
    store.dispatch(setDeliveryTime(null));
    void copyOrderedCart(store, payload);
    setEnding(reply);
  });

  function onCancelled() {
    if (ended.current) return;
    ended.current = true;
    toast.show(texts.orderCancelled);
    setEnding('cancelled');
  }
  useRequestOutcome(selectCancelSiirtoRequest, {
    onSuccess: onCancelled,
    onFailure({ error }) {
      // The cancel whose answer was lost has ended the order, and this page has no other way out.
      if (cancelInDoubt.current && isUnknownOrder(error)) return onCancelled();
      cancelInDoubt.current ||= !isRefusal(error);
      if (!ended.current) toast.show(texts.cancelOrderErrorText);
    },
  });

  // A tapped push may have opened a page over this one: that one stays until the guest comes back.
  const focusedRoute = useAppSelector(selectRoute);
  const leadOn = useEffectEvent(() => {
    if (!ending || !isOnTop(screen)) return;
    if (ending === 'cancelled') screen.navigator.replace(routeTo('CartPage'));
    else onPurchaseSuccess(ending, screen.navigator);
  });
  useEffect(() => leadOn(), [ending, focusedRoute]);

  async function onCancelOrder() {
    if (asking.current || ended.current || cancelling) return;
    asking.current = true;
    const confirmed = await ask({ title: texts.confirmOrderCancelTitle, text: texts.confirmOrderCancelText });
    asking.current = false;
    if (confirmed && !ended.current) store.dispatch(cancelSiirtoPurchasing(orderId));
  }

  const onBackKey = useEffectEvent(() => {
    if (!isOnTop(screen)) return false;
    void onCancelOrder();
    return true;
  });
  useEffect(() => backButton.onPress(() => onBackKey()), []);

  const handleOpenUrl = useEffectEvent((url: string) => {
    if (isReturnLink(url, orderId)) store.dispatch(refreshSiirtoPurchasingStatus(orderId));
  });
  useEffect(() => links.onUrl(url => handleOpenUrl(url)), []);

  return {
    siirtoOrder,
    cancelling,
    busy: cancelling || refreshing,
    onCancelOrder: () => void onCancelOrder(),
    openSiirtoApp: () =>
      void links
        .openApp(siirtoOrder?.submittedOrder?.deepLinkUrl ?? '')
        .catch(() => toast.show(texts.onCantOpenSiirtoApp)),
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { _showAlertEmailVerifiedByUser } from '@/features/account/navigation/_showAlertEmailVerifiedByUser';
import { onPurchaseSuccess } from '@/features/orders/navigation/onPurchaseSuccess';
import { showAlert } from '@/platform/alert/alert';
import { purchaseCart, recheckOrders } from '../purchase/purchaseCart';
import type { PurchaseFailure, PurchaseOutcome } from '../purchase/PurchaseOutcome';

/** A guest who has left the cart still has to know whether there is an order. */
function tellElsewhere(outcome: PurchaseOutcome) {
  if (outcome.type === 'ordered') showAlert(texts.orderSubmittedTitle, texts.orderSubmittedText);
  if (outcome.type === 'failed') showAlert(outcome.title, outcome.description);
}

/** Starts purchases for a cart page. Of several such pages, only the one that started it hears how it ends. */
export function usePurchase(screen: ScreenProps) {
  const { navigator } = screen;
  const store = useAppStore();
  // The words stay while their layer fades.
  const [failure, setFailure] = useState<PurchaseFailure>();
  const [failureVisible, setFailureVisible] = useState(false);

  function show(outcome: PurchaseOutcome) {
    if (!isOnTop(screen)) return tellElsewhere(outcome);
    switch (outcome.type) {
      case 'ordered':
        return onPurchaseSuccess(outcome.result, navigator);
      case 'failed':
        setFailure(outcome);
        return setFailureVisible(true);
      case 'needsSeat':
        return navigator.push(routeTo('SeatSelectPage'));
      case 'needsVerifiedEmail':
        _showAlertEmailVerifiedByUser();
        return navigator.push(routeTo('UserProfileContainer'));
      case 'stopped':
        return undefined;
    }
  }

  const recheck = useEffectEvent(() => void recheckOrders(store).then(show));
  useEffect(() => recheck(), []);

  return {
    submitOrder() {
      if (isOnTop(screen)) void purchaseCart(store).then(show);
    },
    failure,
    failureVisible,
    closeFailure: () => setFailureVisible(false),
  };
}

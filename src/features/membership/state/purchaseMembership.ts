import type { PaymentMethod } from '@/api/records';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectUserProfile } from '@/features/account/state/newerUserSelectors';
import { selectSelectedCreditCard } from '@/features/cart/state/cartSelectors';
import { showAlert } from '@/platform/alert/alert';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { buyMembership, recheckPurchase } from './membershipActions';
import { selectIsBuying, selectProductOnSale, selectPurchaseInDoubt } from './membershipSelectors';

export function paidWith(paymentMethod: PaymentMethod) {
  const now = Date.now();
  return { trackingCode: now, creationTime: now, paymentMethod };
}

const isCard = (card: Partial<PaymentMethod> | null): card is PaymentMethod => !!card?.id;

/** One press of the pay button. `isWanted` tells whether the guest is still there after a wait for the server. */
export function purchaseMembership(
  { getState, dispatch }: AppStore,
  productId: string,
  isWanted = () => true,
) {
  function buy() {
    const state = getState();
    const card = selectSelectedCreditCard(state);
    const membership = selectProductOnSale(state, productId);
    if (selectIsBuying(state) || !isCard(card) || !membership) return;
    dispatch(buyMembership({ ...paidWith(card), membership }, selectUserProfile(state).membership));
  }

  function offer() {
    if (!isWanted()) return;
    if (selectSelectedCreditCard(getState()))
      confirmOnce(texts.submitMembershipPurchaseTitle, texts.submitMembershipPurchaseText, buy);
    else showAlert(texts.submitOrderDisabledTitle, texts.submitOrderDisabledText, [{ text: texts.okText }]);
  }

  if (selectIsBuying(getState())) return;
  if (selectPurchaseInDoubt(getState())) dispatch(recheckPurchase(offer));
  else offer();
}

import type { PaymentMethod } from '@/api/records';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { selectSelectedCreditCard } from '@/features/cart/state/cartSelectors';
import { showAlert } from '@/platform/alert/alert';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { keepPurchase, openKeptPurchase } from './keptPurchase';
import { beginPurchase, buyMembership, recheckPurchase, type PurchaseInDoubt } from './membershipActions';
import { selectIsBuying, selectProductOnSale, selectPurchaseInDoubt } from './membershipSelectors';

export function paidWith(paymentMethod: PaymentMethod) {
  const now = Date.now();
  return { trackingCode: now, creationTime: now, paymentMethod };
}

const isCard = (card: Partial<PaymentMethod> | null): card is PaymentMethod => !!card?.id;

/** One press of the pay button. `isWanted` tells whether the guest is still there after a wait for the server. */
export async function purchaseMembership(store: AppStore, productId: string, isWanted = () => true) {
  const { getState, dispatch } = store;

  async function buy(ruledOut: PurchaseInDoubt | undefined) {
    const state = getState();
    const card = selectSelectedCreditCard(state);
    const membership = selectProductOnSale(state, productId);
    if (selectIsBuying(state) || !isCard(card) || !membership) return;
    // A server that was slow with the same purchase knows it by its code, and sells it once.
    const again =
      !ruledOut?.isEnded &&
      ruledOut?.payload.membership.id === membership.id &&
      ruledOut.payload.paymentMethod.id === card.id;
    const sameOrder = again && { trackingCode: ruledOut.payload.trackingCode };
    const payload = { ...paidWith(card), ...sameOrder, membership };
    const heldBefore = selectUserProfile(state).membership;

    const guestIsHere = watchSession(getState);
    dispatch(beginPurchase({ payload, heldBefore }));
    await keepPurchase(getState());
    if (guestIsHere()) dispatch(buyMembership(payload, heldBefore));
  }

  function offer(ruledOut?: PurchaseInDoubt) {
    if (!isWanted()) return;
    if (selectSelectedCreditCard(getState()))
      confirmOnce(
        texts.submitMembershipPurchaseTitle,
        texts.submitMembershipPurchaseText,
        () => void buy(ruledOut),
      );
    else showAlert(texts.submitOrderDisabledTitle, texts.submitOrderDisabledText, [{ text: texts.okText }]);
  }

  if (selectIsBuying(getState())) return;
  await openKeptPurchase(store);
  if (selectIsBuying(getState())) return;
  const inDoubt = selectPurchaseInDoubt(getState());
  if (inDoubt) dispatch(recheckPurchase(() => offer(inDoubt)));
  else offer();
}

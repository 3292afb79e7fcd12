import type { PaymentMethod, ShopRecord, SubmitOrderPayload } from '@/api/records';
import { selectRoute } from '@/core/navigation/routerReducer';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { keepPickedCard, readPickedCardId } from '@/features/payments/cards/pickedCard';
import { types as paymentTypes } from '@/features/payments/state/paymentMethodTypes';
import { hasPrice } from '../rules/atTodaysPrice';
import { isOrderOf } from '../rules/isOrderOf';
import { selectCartLines, selectCartRestrictions, selectCreditCards } from './cartSelectors';

type Store = Parameters<AppMiddleware>[0];

/** Keeps the cart to one shop, its card to those that the shop accepts, and empties it after an order. */
export const cartGuardMiddleware: AppMiddleware = store => next => action => {
  const { dispatch } = store;
  switch (action.type) {
    case actionTypes.ADD_TO_CART:
      if (!hasPrice(action.product) || !letIn(store, action.shop)) return undefined;
      break;
    case actionTypes.SET_ORDER_INFO:
      if (!action.keepsCart && holdsOrder(store, action.payload)) dispatch({ type: actionTypes.CLEAR_CART });
      break;
    case actionTypes.CLEAR_CART:
      dispatch({ type: actionTypes.CLEAR_CART_RESTRICTIONS });
      void selectPickedCard(store, []);
      break;
    case actionTypes.SEND_SSN_SUCCESS:
      void pickRegistered(store, action.serverResponse, isInvoice);
      break;
    case actionTypes.SEND_EUROLAN_SUCCESS:
      void pickRegistered(store, action.serverResponse, isLoan);
      break;
    case paymentTypes.REGISTER_EUROLOAN.SUCCESS:
      void pickRegistered(store, action.response, isLoan);
      break;
    case paymentTypes.COMPLETE_ADD_TRANSACTION.SUCCESS:
      void pickRegistered(store, action.response, card => card.selected);
      break;
    case actionTypes.REGISTER_STRIPE_CARD_SUCCESS:
      // This reply has no list: the card can be selected once a list holds it.
      if (action.serverResponse?.id) void keepPickedCard(action.serverResponse);
      break;
    default:
    // All others pass.
  }
  return next(action);
};

/** An answer can come late: the cart may hold something else by then, or be another event's. */
function holdsOrder({ getState }: Store, order: SubmitOrderPayload) {
  const state = getState();
  const { shopId } = selectCartRestrictions(state);
  return isOrderOf(order, { sourceId: getSelectedEntityId(state), shopId, lines: selectCartLines(state) });
}

/** The first product binds the cart to its shop; after it, products of other shops are refused. */
function letIn(store: Store, shop: ShopRecord | undefined) {
  const state = store.getState();
  const isEmpty = selectCartLines(state).length === 0;
  // One more of a line. That line can be gone, when the cart was emptied under the guest's finger.
  if (!shop) return !isEmpty;

  if (isEmpty) {
    const route = selectRoute(state);
    store.dispatch({
      type: actionTypes.SET_CART_RESTRICTIONS,
      shop,
      featureId: route && 'feature' in route ? route.feature.id : undefined,
      eventId: getSelectedEntityId(state),
    });
    void selectPickedCard(store, shop.disabledPaymentMethods ?? []);
    return true;
  }
  const { shopId, deliveryCategory } = selectCartRestrictions(state);
  if (shop.id === shopId && sameDeliveryType(shop.deliveryType, deliveryCategory)) return true;
  store.dispatch({ type: actionTypes.SET_CART_RESTRICTIONS_ERROR });
  return false;
}

const filterCard = (disabledPaymentMethods: string[], selectedCreditCard?: PaymentMethod) => ({
  type: actionTypes.FILTER_SELECTED_CREDIT_CARD,
  disabledPaymentMethods,
  selectedCreditCard,
});

/** Selects the card that the guest picked last, unless it was removed since. */
async function selectPickedCard({ dispatch, getState }: Store, disabledPaymentMethods: string[]) {
  const pickedId = await readPickedCardId();
  const card = selectCreditCards(getState()).find(({ id }) => id === pickedId);
  dispatch(filterCard(disabledPaymentMethods, card));
}

const isInvoice = (card: PaymentMethod) => card.methodCode === 'afterpay';
const isLoan = (card: PaymentMethod) => card.methodCode === 'euroloan';

/** A card, an invoice or a loan that was just registered counts as picked. */
async function pickRegistered(
  { dispatch, getState }: Store,
  cards: PaymentMethod[] | null,
  isNew: (card: PaymentMethod) => boolean | undefined,
) {
  const card = Array.isArray(cards) && cards.find(isNew);
  if (!card) return;
  await keepPickedCard(card);
  const state = getState();
  // The guest may have removed it meanwhile.
  const held = selectCreditCards(state).find(({ id }) => id === card.id);
  dispatch(filterCard(selectCartRestrictions(state).disabledPaymentMethods, held));
}

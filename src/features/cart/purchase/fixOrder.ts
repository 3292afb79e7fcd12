import type { PaymentMethod } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import type { RootState } from '@/core/state/RootState';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { selectSeatLevelNames, selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import type { PriceInput } from '../rules/priceOf';
import type { OrderData } from '../rules/submitOrderPayload';
import {
  selectCartLines,
  selectCartPrice,
  selectCartRestrictions,
  selectDeliveryTime,
  selectPriceInput,
  selectPromoCode,
  selectSelectedCreditCard,
} from '../state/cartSelectors';

/** What the guest saw at the press. Nothing that changes later is paid or sent. */
export type FixedOrder = {
  orderData: OrderData;
  card: Partial<PaymentMethod> | null;
  /** The event or venue. */
  sourceId: string | null;
  /** Of the lines alone. */
  cartTotal: number;
  minOrderSum: number | null;
  price: number;
  madeOf: PriceInput;
  /** The times of delivery that the guest can choose, by their ids. */
  timesOnOffer: string[];
};

export function fixOrder(state: RootState): FixedOrder {
  const source = getProductsSourceEntity(state);
  const restrictions = selectCartRestrictions(state);
  const card = selectSelectedCreditCard(state);
  const { cartTotal, price } = selectCartPrice(state);
  const time = selectDeliveryTime(state);
  return {
    orderData: {
      creditCard: card,
      productsInCart: selectCartLines(state),
      seatLevels: selectSeatLevelNames(state),
      seatRoute: selectSubmittedRoute(state),
      pickupPoint: restrictions.pickupPoint,
      promoCode: selectPromoCode(state),
      deliveryTimeId: time.id,
      productsSourceEntityPayload: source
        ? PRODUCT_SOURCE_ENTITY[source.type].getSourceEntityPayload(source.id)
        : {},
      restrictions,
    },
    card,
    sourceId: source?.id ?? null,
    cartTotal,
    minOrderSum: restrictions.minOrderSum,
    price,
    madeOf: selectPriceInput(state),
    timesOnOffer: time.options.map(({ id }) => id),
  };
}

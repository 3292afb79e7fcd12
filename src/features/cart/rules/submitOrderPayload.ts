import type { OrderItem, PaymentMethod, SeatValue, SubmitOrderPayload } from '@/api/records';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { getSeatRoute } from '@/features/seats/rules/getSeatRoute';
import type { CartLine, CartRestrictions } from '../state/CartFields';

/** What the cart page knows of an order. */
export type OrderData = {
  creditCard: Partial<Pick<PaymentMethod, 'id'>> | null;
  productsInCart: CartLine[];
  seatLevels: string[];
  /** Empty when no seat was chosen. */
  seatRoute: (SeatValue | null)[];
  pickupPoint: string | null;
  promoCode: string | null;
  deliveryTimeId: string | null;
  /** Of the card payment that was made for this order. */
  transactionId?: string;
  /** Of an earlier try that the server may yet take. */
  trackingCode?: SubmitOrderPayload['trackingCode'];
  productsSourceEntityPayload: Pick<SubmitOrderPayload, 'event' | 'venue'>;
  restrictions: Pick<CartRestrictions, 'deliveryCategory' | 'shopId'>;
};

/** The order as the server takes it. Fields without a value are left out of the JSON text; nulls travel. */
export function submitOrderPayload(order: OrderData): SubmitOrderPayload {
  const { seatLevels, seatRoute, transactionId, restrictions } = order;
  const now = Number(order.trackingCode ?? Date.now());
  const deliveryCategory = restrictions.deliveryCategory?.toUpperCase();
  const paid = transactionId ? { transactionId } : {};
  return {
    trackingCode: now,
    paymentMethod: { id: order.creditCard?.id, ...paid },
    items: order.productsInCart.map(line => ({
      productId: line.id,
      price: line.price,
      productName: line.name,
      selectedOptions: selectedOptionsOf(line),
      count: line.count,
      deliveryCategory,
      productCategoryId: restrictions.shopId ?? undefined,
    })),
    delivery: {
      ...wayOf(deliveryCategory, order.pickupPoint),
      price: 0,
      seat: { levelNames: seatLevels, levelValues: seatRoute, name: getSeatRoute(seatRoute) },
    },
    creationTime: now,
    promoCode: order.promoCode,
    deliveryTimeId: order.deliveryTimeId,
    ...paid,
    ...order.productsSourceEntityPayload,
  };
}

export function selectedOptionsOf({ selectedOption, options }: CartLine): OrderItem['selectedOptions'] {
  if (selectedOption == null) return [];
  const optionName = options?.name ?? '';
  return Array.isArray(selectedOption)
    ? [{ optionValues: selectedOption, optionName }]
    : [{ optionValue: selectedOption, optionName }];
}

function wayOf(deliveryCategory: string | undefined, pickupPoint: string | null) {
  if (deliveryCategory === DELIVERY_TYPES.PICKUP) return { type: 'pickup', pickupPoint } as const;
  if (deliveryCategory === DELIVERY_TYPES.VIRTUAL) return { type: 'virtual', pickupPoint } as const;
  return { type: 'seat' } as const;
}

import type { OrderedMap } from 'immutable';
import type {
  CouponRecord,
  DeliveryAddress,
  DeliveryTimeOption,
  OfferedDiscount,
  ResolvedAddress,
  ShopRecord,
  SubmitOrderReply,
  VerifyReply,
} from '@/api/records';
import type { RequestData } from '@/core/state/outcomes/requestStatus';
import type { BillLine } from '../rules/billLine';

type Choice<Option> = { options: Option[]; selected: Option | null };

export type DeliveryMethod = { id: string; name?: string };
/** The body that was sent, of a bill or of a server's cart. */
export type PurchasePayload = { trackingCode?: number | string } & Record<string, unknown>;
export type PromoCodeDiscounts = {
  itemDiscountPercent: number;
  itemDiscountPrice: number;
  totalDiscountPercent: number;
  totalDiscountPrice: number;
};

/** The newer cart: a bill, and what an order needs around it. The screens of this build use `cartReducer`. */
export type CartState = {
  /** The lines by their key, in the order in which they came. */
  bill: OrderedMap<string, BillLine>;
  /** The goods alone. */
  billTotalPrice: number;
  /** To pay. */
  billActualPrice: number;
  billProductsCount: number;
  restrictions: { featureId: string | null; shop: ShopRecord | null };
  productCountByShop: Record<string, Record<string, number>>;
  discounts: {
    membershipDiscountPercent: number;
    discountAccountBalance: number;
    membershipDiscount: number;
    promoCodeDiscount: number;
    discountAccount: number;
  };

  options: {
    deliveryTime: Choice<DeliveryTimeOption>;
    deliveryPlace: Choice<ShopRecord>;
    deliveryMethod: Choice<DeliveryMethod>;
  };
  promoCode: PromoCodeDiscounts & { value: string; request: RequestData };
  timeSlots: unknown[];
  timeSlotsRequest: RequestData;
  discountCoupons: CouponRecord[];
  discountCouponsRequest: RequestData;
  discountCoupon: CouponRecord | null;
  verifyRequest: RequestData<VerifyReply>;
  discountsByType: { compensation: OfferedDiscount[] } & Record<string, OfferedDiscount[]>;
  discountsByTypeSelected: { compensation: OfferedDiscount | null };
  deliveryAddress: DeliveryAddress;
  verifyDeliveryAddressRequest: RequestData<ResolvedAddress>;
  additional: { notes: string; request: string };

  purchaseRequest: RequestData<SubmitOrderReply>;
  purchasePayload: PurchasePayload;
  purchasingOrderRequest: RequestData;
  purchaseReconnection: RequestData;
  cancelPurchasingRequest: RequestData;
  refreshPurchasingRequest: RequestData;
  purchasePendingStatus: boolean;
};

declare module '@/core/state/RootState' {
  interface RootState {
    cart: CartState;
  }
}

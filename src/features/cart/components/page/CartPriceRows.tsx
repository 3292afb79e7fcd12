import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { Text } from '@/ui/Text';
import type { CartPrice } from '../../rules/priceOf';
import { priceText } from '@/core/helpers/money';
import { stylize } from '../shoppingCartStyles';

/** The promo code has a row of its own, and the price stands on the button. */
export function CartPriceRows({
  amounts,
  deliveryType,
}: {
  amounts: CartPrice;
  deliveryType: string | null;
}) {
  const toSeat = sameDeliveryType(deliveryType, DELIVERY_TYPES.SEAT);
  return (
    <>
      <CartPriceRow label={`${texts.cartTotal}:`} amount={amounts.cartTotal} />
      <CartPriceRow
        label={`${toSeat ? texts.cartDeliveryPrice : texts.cartPriceForDelivery}:`}
        amount={amounts.fee}
      />
      <CartPriceRow label={texts.memberShipDiscount} amount={amounts.membershipDiscount} />
      <CartPriceRow label={texts.discountAccountText} amount={amounts.accountDiscount} />
    </>
  );
}

function CartPriceRow({ label, amount }: { label: string; amount: number }) {
  if (!amount) return null;
  return (
    <View style={stylize('cartDeliveryTimeRowWrapper')}>
      <Text style={stylize('cartBottomBlockLabel')}>{label}</Text>
      <Text style={stylize('cartBottomBlockLabel')}>{priceText(amount)}</Text>
    </View>
  );
}

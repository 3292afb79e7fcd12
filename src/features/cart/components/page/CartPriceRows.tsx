/*
 * Draws the cart's amounts from one price record, each as a label beside a formatted price, and
 * leaves out a row with nothing to tell.
 */
import { View } from 'react-native';
import { priceText } from '@/core/helpers/money';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { feeName } from '../../rules/feeName';
import { selectCartPrice, selectCartRestrictions } from '../../state/cartSelectors';
import { stylize } from '../shoppingCartStyles';

/** The promo code has a row of its own, and the price stands on the button. */
export function CartPriceRows() {
  const amounts = useAppSelector(selectCartPrice);
  // The fee's label depends on the delivery category, so the restrictions are read beside the
  // price.
  const { deliveryCategory } = useAppSelector(selectCartRestrictions);
  return (
    <>
      <CartPriceRow label={`${texts.cartTotal}:`} amount={amounts.cartTotal} />
      <CartPriceRow label={`${feeName(deliveryCategory)}:`} amount={amounts.fee} />
      <CartPriceRow label={texts.memberShipDiscount} amount={amounts.membershipDiscount} />
      <CartPriceRow label={texts.discountAccountText} amount={amounts.accountDiscount} />
    </>
  );
}

function CartPriceRow({ label, amount }: { label: string; amount: number }) {
  // A zero amount hides the row, while a negative one is truthy and still shows. With a
  // `cartTotal` of 12 and a `membershipDiscount` of 0, the total is drawn and the discount is not.
  if (!amount) return null;
  return (
    <View style={stylize('cartDeliveryTimeRowWrapper')}>
      <Text style={stylize('cartBottomBlockLabel')}>{label}</Text>
      <Text style={stylize('cartBottomBlockLabel')}>{priceText(amount)}</Text>
    </View>
  );
}

import { View } from 'react-native';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { useAppSelector } from '@/core/state/hooks';
import { selectPurchaseWorking } from '../../purchase/purchaseSlice';
import { selectCartPrice, selectCartRestrictions, selectSelectedCreditCard } from '../../state/cartSelectors';
import { CartBottomButtons } from '../CartBottomButtons';
import { stylize } from '../shoppingCartStyles';
import { CartPriceRows } from './CartPriceRows';
import { DeliveryInfoRow } from './DeliveryInfoRow';
import { DeliveryTimeRow } from './DeliveryTimeRow';
import { PromoCodeRow } from './PromoCodeRow';

/** When and where the order is delivered, what it costs, and the buttons that pay it. */
export function CartBottomBlock({ submitOrder }: { submitOrder: () => void }) {
  const open = useOpenPage();
  const amounts = useAppSelector(selectCartPrice);
  const { deliveryCategory } = useAppSelector(selectCartRestrictions);
  const card = useAppSelector(selectSelectedCreditCard);
  const working = useAppSelector(selectPurchaseWorking);

  const openCards = () => open(routeTo('SelectCreditCard', { listType: 'SELECT_LIST' }));

  return (
    <View style={stylize('cartBottomBlockContainer')}>
      <View style={stylize('cartBottomBlockInfoWrapper')}>
        <DeliveryTimeRow />
        <DeliveryInfoRow />
        <CartPriceRows amounts={amounts} deliveryType={deliveryCategory} />
        <PromoCodeRow discount={amounts.promoDiscount} />
      </View>
      <CartBottomButtons
        selectedCreditCard={card}
        registerCard={openCards}
        submitOrder={submitOrder}
        price={amounts.price}
        submitButtonLoading={working}
      />
    </View>
  );
}

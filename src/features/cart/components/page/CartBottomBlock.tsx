import { View } from 'react-native';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { useAppSelector } from '@/core/state/hooks';
import { selectPurchaseWorking } from '../../purchase/purchaseSlice';
import { selectCartPrice, selectSelectedCreditCard } from '../../state/cartSelectors';
import { CartBottomButtons } from '../CartBottomButtons';
import { stylize } from '../shoppingCartStyles';
import { CartPriceRows } from './CartPriceRows';
import { DeliveryInfoRow } from './DeliveryInfoRow';
import { DeliveryTimeRow } from './DeliveryTimeRow';
import { PromoCodeRow } from './PromoCodeRow';

/**
 * When and where the order is delivered, what it costs, and the buttons that pay it. Each part reads the store for
 * itself, so that a new price doesn't draw the rows without one, nor the windows that they hold.
 */
export function CartBottomBlock({ submitOrder }: { submitOrder: () => void }) {
  return (
    <View style={stylize('cartBottomBlockContainer')}>
      <View style={stylize('cartBottomBlockInfoWrapper')}>
        <DeliveryTimeRow />
        <DeliveryInfoRow />
        <CartPriceRows />
        <PromoCodeRow />
      </View>
      <PayButtons submitOrder={submitOrder} />
    </View>
  );
}

function PayButtons({ submitOrder }: { submitOrder: () => void }) {
  const open = useOpenPage();
  const { price } = useAppSelector(selectCartPrice);
  const card = useAppSelector(selectSelectedCreditCard);
  const working = useAppSelector(selectPurchaseWorking);

  return (
    <CartBottomButtons
      selectedCreditCard={card}
      registerCard={() => open(routeTo('SelectCreditCard', { listType: 'SELECT_LIST' }))}
      submitOrder={submitOrder}
      price={price}
      submitButtonLoading={working}
    />
  );
}

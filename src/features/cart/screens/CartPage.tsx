/*
 * Shows either the empty text or the lines with the order button, depending on the number of lines
 * in the store. The purchase hook gives the button its action and the page its failure, which
 * `InfoLayer` shows on top of either view.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { InfoLayer } from '@/features/orders/components/InfoLayer';
import { CartBottomBlock } from '../components/page/CartBottomBlock';
import { CartProductsList } from '../components/page/CartProductsList';
import { EmptyCartView } from '../components/page/EmptyCartView';
import { stylize } from '../components/shoppingCartStyles';
import { usePurchase } from '../hooks/usePurchase';
import { validatePermissionsPnIOS } from '../navigation/validatePermissionsPnIOS';
import { selectCartLines } from '../state/cartSelectors';

/** The guest checks the cart and orders it. What a press of the button does is in `purchase/`. */
export function CartPage(screen: ScreenProps<'CartPage'>) {
  // Selects the number, not the lines: one more piece of a line already there leaves it equal, so
  // the page and its closed windows aren't drawn again.
  const lineCount = useAppSelector(state => selectCartLines(state).length);
  const { submitOrder, failure, failureVisible, closeFailure } = usePurchase(screen);

  // As an effect event it can read `lineCount` without being a dependency, so the effect runs on
  // mount and not again when lines come or go.
  const askForNotifications = useEffectEvent(() => void validatePermissionsPnIOS(lineCount));
  useEffect(() => askForNotifications(), []);

  return (
    <View style={stylize('pageContainer')}>
      {lineCount === 0 ? (
        <EmptyCartView text={texts.emptyCartText} />
      ) : (
        <>
          <CartProductsList />
          <CartBottomBlock submitOrder={submitOrder} />
        </>
      )}
      <InfoLayer
        visible={failureVisible}
        titleContent={failure?.title}
        textContent={failure?.description}
        onClose={closeFailure}
      />
    </View>
  );
}

import { Platform, View } from 'react-native';
import type { PaymentMethod } from '@/api/records';
import { priceText } from '@/core/helpers/money';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/loaders/Loader';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { cartIcon, stylize, stylizeConst } from './shoppingCartStyles';

type Props = {
  selectedCreditCard: Partial<PaymentMethod> | null;
  /** Opens the guest's cards. */
  registerCard: () => void;
  submitOrder: () => void;
  price: number;
  submitButtonLoading?: boolean;
};

/** The card that pays beside the button that buys. The caller decides what a press does, also a second one. */
export function CartBottomButtons({
  selectedCreditCard: card,
  registerCard,
  submitOrder,
  price,
  submitButtonLoading,
}: Props) {
  // A card that is typed in at the terminal has no last digits to show.
  const cardLines = card
    ? [card.methodName, card.cardName || (card.title && `...${card.title.slice(-4)}`)].filter(Boolean)
    : [texts.addCard];
  const label = `${texts.submitOrder}:${priceText(price)}`;

  return (
    <View style={stylize('cartBottomButtonsBlock')}>
      <Touchable
        feedback="ripple"
        pressColor={stylizeConst(`RIPPLE_CART_CC_BUTTON_COLOR${Platform.OS === 'ios' ? '_IOS' : ''}`)}
        style={stylize('cartCreditCardButton')}
        onPress={() => registerCard()}
      >
        <View style={stylize('cartCreditCardButtonContainer')}>
          <Icon {...cartIcon('CC_BUTTON')} />
          <View style={stylize('cartCcButtonDataWrapper')}>
            {cardLines.map((line, index) => (
              <Text key={index} numberOfLines={1} style={stylize('cartCcButtonText')}>
                {line}
              </Text>
            ))}
          </View>
        </View>
      </Touchable>
      <Touchable
        feedback="ripple"
        pressColor={stylizeConst('RIPPLE_COLOR_CART_SUBMIT_BUTTON')}
        style={stylize('cartSubmitButton')}
        aria-label={label}
        aria-busy={submitButtonLoading}
        onPress={() => submitOrder()}
      >
        {submitButtonLoading ? (
          <View style={stylize('cartSubmitButtonLoadingContent')}>
            <Loader color={stylize('cartSubmitButtonText').color} />
          </View>
        ) : (
          <>
            <Text style={stylize('cartSubmitButtonText')}>{label}</Text>
            <Icon {...cartIcon('SUBMIT_BUTTON')} style={stylize('cartSubmitButtonIcon')} />
          </>
        )}
      </Touchable>
    </View>
  );
}

/*
 * Draws one cart line: its picture, name, total, options and the minus and plus buttons. The row
 * holds no state: a press dispatches a cart action that carries the line, and a changed line comes
 * back as a new `product`. Whether the line has options decides which action plus sends and
 * whether the link to the options is drawn.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { priceText } from '@/core/helpers/money';
import { useAppDispatch } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { optionValuesOf } from '../../rules/optionValuesOf';
import { addToCart, removeFromCart, setProductWithOptions } from '../../state/cartActions';
import type { CartLine } from '../../state/CartFields';
import { ProductPicture } from '../ProductPicture';
import { cartIcon, stylize } from '../shoppingCartStyles';
import { CartProductOptionsText } from './CartProductOptionsText';

/** The buttons are smaller than a finger. */
const REACH = { top: 8, bottom: 8 };

/** It is drawn again only when its own line changes. */
export const CartProductRow = memo(function CartProductRow({ product }: { product: CartLine }) {
  const dispatch = useAppDispatch();
  const { name, price, count, imageUrl, options, selectedOption } = product;
  // Both the option link and `addOne` go by this one value, so a line that shows its options also
  // asks for them at plus.
  const hasOptions = optionValuesOf(product).length > 0;
  // The colon is put only between a name and a choice: 'Size' with 'Large' chosen gives 'Size:',
  // and with no choice it stays 'Size'. An empty list of choices is truthy and still gets the
  // colon.
  const colon = options?.name && options.linkName && selectedOption ? ':' : '';

  // One more of a product with options can be of another kind, so the copy goes out without this
  // line's `subId` and choice. The option link sends the product whole instead, which keeps both.
  // The spread leaves the line in the store as it was.
  const addOne = () =>
    dispatch(
      hasOptions
        ? setProductWithOptions({ ...product, subId: undefined, selectedOption: undefined })
        : addToCart(product),
    );

  return (
    <View style={stylize('cartProductsListItem')}>
      <ProductPicture
        icon={imageUrl}
        styleIOS={stylize('cartProductIcon')}
        styleAndroid={stylize('cartProductIcon')}
        resizeIOS="contain"
        resizeAndroid="contain"
      />
      <View style={stylize('cartProductInfoWrapper')}>
        <View style={stylize('cartProductNameRow')}>
          <Text style={stylize('cartProductNameText')}>{name}</Text>
          <Text style={stylize('cartProductPriceText')}>{priceText(count * price)}</Text>
        </View>
        {hasOptions && (
          <View style={stylize('cartProductOptionLinkWrapper')}>
            <CartProductOptionsText
              optionName={(options?.name ?? '') + colon}
              selectedOption={selectedOption ?? []}
              isMultiSelect={options?.multiSelect}
              onPress={() => dispatch(setProductWithOptions(product))}
            />
          </View>
        )}
        <View style={stylize('cartProductButtonsBlock')}>
          <Touchable
            aria-label={`${texts.oneLessButton}: ${name}`}
            hitSlop={REACH}
            onPress={() => dispatch(removeFromCart(product))}
          >
            <Icon {...cartIcon('MINUS_PRODUCT')} style={stylize('cartProductMinusButton')} />
          </Touchable>
          <View style={stylize('cartProductCountTextContainer')}>
            <Text aria-live="polite" style={stylize('cartProductButtonText')}>
              {count}
            </Text>
          </View>
          <Touchable aria-label={`${texts.oneMoreButton}: ${name}`} hitSlop={REACH} onPress={addOne}>
            <Icon {...cartIcon('PLUS_PRODUCT')} style={stylize('cartProductPlusButton')} />
          </Touchable>
        </View>
      </View>
    </View>
  );
});

import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import type { CartLine } from '../../state/CartFields';
import { stylize } from '../shoppingCartStyles';
import { CartProductRow } from './CartProductRow';

export function CartProductsList({ productsInCart }: { productsInCart: CartLine[] }) {
  return (
    <ScrollView style={stylize('cartProductsList')}>
      {productsInCart.map((line, index) => (
        <Fragment key={line.subId ?? line.id}>
          {index > 0 && <View style={stylize('cartProductsListSeparator')} />}
          <CartProductRow product={line} />
        </Fragment>
      ))}
    </ScrollView>
  );
}

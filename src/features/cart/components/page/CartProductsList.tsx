/*
 * Draws the cart's lines as a scrolling list in the order the selector gives them.
 */
import { Fragment, memo } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/state/hooks';
import { selectCartLines } from '../../state/cartSelectors';
import { stylize } from '../shoppingCartStyles';
import { CartProductRow } from './CartProductRow';

export function CartProductsList() {
  const lines = useAppSelector(selectCartLines);
  // A line's key is its `subId` where it has one, and its `id` otherwise. The separator belongs to
  // the row below it and the first row has none, so three lines get two separators.
  return (
    <ScrollView style={stylize('cartProductsList')}>
      {lines.map((line, index) => (
        <Fragment key={line.subId ?? line.id}>
          {index > 0 && <Separator />}
          <CartProductRow product={line} />
        </Fragment>
      ))}
    </ScrollView>
  );
}

/** A press in one row draws none of them again. */
const Separator = memo(function Separator() {
  return <View style={stylize('cartProductsListSeparator')} />;
});

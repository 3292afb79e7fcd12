import { memo, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { ProductRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { useAppSelector } from '@/core/state/hooks';
import { numberText } from '@/core/texts/numberText';
import { ProductPicture } from '@/features/cart/components/ProductPicture';
import { hasPrice } from '@/features/cart/rules/atTodaysPrice';
import { selectProductCount } from '@/features/cart/state/cartSelectors';
import { Text } from '@/ui/Text';
import { stylize } from '../productsPageStyles';
import { BuyButton } from './BuyButton';
import { ProductLongDescription } from './ProductLongDescription';

type ProductCardProps = {
  product: ProductRecord;
  /** The id of the shop whose pieces in the cart are counted. */
  productCategory: string;
  /** Keep it the same from one drawing to the next: else every row is drawn again. */
  onAddToCart: (product: ProductRecord) => void;
};

/** A product's row. It is drawn again only when its record, its count or its fold changes. */
export const ProductCard = memo(function ProductCard({
  product,
  productCategory,
  onAddToCart,
}: ProductCardProps) {
  const { id, name, price, shortDescription, longDescription, imageUrl } = product;
  const isSold = hasPrice(product);
  const count = useAppSelector(state => selectProductCount(state, productCategory, id));
  const [descriptionOpen, setDescriptionOpen] = useState(false);

  const line = (
    <View style={[stylize('productsListItemView'), !!longDescription && stylize('aboveLongDescription')]}>
      <ProductPicture
        icon={imageUrl}
        styleIOS={stylize('productItemImage')}
        styleAndroid={stylize('productItemImage')}
        resizeIOS="contain"
        resizeAndroid="contain"
      />
      <View style={stylize('productItemInfoView')}>
        <View style={stylize('productItemNamePriceBlock')}>
          <Text style={stylize('productItemName')}>{name}</Text>
          {isSold && (
            <Text style={stylize('productItemPrice')}>
              {numberText(Number(price), constants.priceToFixed)}
            </Text>
          )}
        </View>
        <View style={stylize('productItemDescriptionBlock')}>
          <Text style={stylize('productItemDescription')}>{shortDescription}</Text>
          {isSold && <BuyButton count={count} addToCart={() => onAddToCart(product)} />}
        </View>
      </View>
    </View>
  );

  return (
    <View role="group" aria-label={name} style={stylize('productCardWrapper')}>
      {longDescription ? (
        // No button to screen readers: it would hide the buy button, and they read a folded text anyway.
        <Pressable accessible={false} onPress={() => setDescriptionOpen(open => !open)}>
          {line}
          <ProductLongDescription longDescription={longDescription} open={descriptionOpen} />
        </Pressable>
      ) : (
        line
      )}
    </View>
  );
});

import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { getLocalImageUrl } from '@/features/catalogue/rules/getLocalImageUrl';

type ShopPictureProps = { shop: ShopRecord; style: StyleProp<ViewStyle>; children: ReactNode };

/** A box with the shop's picture, or the brand's, behind what stands in it. */
export function ShopPicture({ shop, style, children }: ShopPictureProps) {
  return (
    <View style={style}>
      <View style={StyleSheet.absoluteFill}>
        <Image
          source={getLocalImageUrl(shop.imageUrl)}
          resizeMode="cover"
          resizeMethod="resize"
          style={styles.picture}
        />
        <View style={styles.shade} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Without a size, a picture that the app carries would keep its own.
  picture: { width: '100%', height: '100%' },
  // Keeps the texts legible on any picture.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});

/*
 * Shows a venue's pictures twice from one array: large in a pager and small in a strip. The array
 * index ties both together. A pressed thumbnail moves the pager to its index, and a selected page
 * scrolls the strip to the same index, so neither side keeps the position in React state.
 */
import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { VenueRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { getLocalImageUrl } from '@/features/catalogue/rules/getLocalImageUrl';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../components/venuePageStyles';

declare module '@/core/navigation/RouteRecord' {
  // Merges this page's parameters into the shared interface, which is how `route.gallery` below
  // gets its type.
  interface RouteParams {
    ZefVenueGalleryPage: { gallery: VenueRecord['pictures'] };
  }
}

/** A venue's pictures: one fills the page, all stand in a strip below it. */
export function ZefVenueGalleryPage({ route }: ScreenProps<'ZefVenueGalleryPage'>) {
  // A route without pictures gives an empty pager and an empty strip instead of failing in `map`.
  const gallery = route.gallery ?? [];
  const pager = useRef<PagerHandle>(null);
  const strip = useRef<ScrollView>(null);
  // All thumbnails are as wide, with the same margin on both sides.
  const { width, margin } = StyleSheet.flatten(stylize('imagePreview'));
  // The distance between the left edges of two neighbouring thumbnails. With a width of 80 and a
  // margin of 5 it is 90, so page 3 scrolls the strip to 270. The style must therefore keep
  // numeric values for `width` and `margin`; a percentage would turn the sum into NaN.
  const step = Number(width) + 2 * Number(margin);

  return (
    <View style={stylize('page')}>
      <Pager ref={pager} onPageSelected={page => strip.current?.scrollTo({ x: page * step })}>
        {gallery.map(({ imageUrl, shortDescription }, index) => (
          <View key={index} style={stylize('mainImage')}>
            <Image
              resizeMethod="resize"
              source={getLocalImageUrl(imageUrl)}
              resizeMode="contain"
              style={pictureFill}
            />
            <Text style={stylize('venueGalleryTitle')}>{shortDescription}</Text>
          </View>
        ))}
      </Pager>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={stylize('venueGalleryPreview')}
      >
        {gallery.map(({ imageUrl, thumbnailUrl, shortDescription }, index) => (
          <Touchable key={index} aria-label={shortDescription} onPress={() => pager.current?.setPage(index)}>
            <Image
              resizeMethod="resize"
              source={getLocalImageUrl(thumbnailUrl ?? imageUrl)}
              style={stylize('imagePreview')}
            />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

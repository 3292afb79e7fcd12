/*
 * Draws a dot for each page and gives the selected one, counted from 0, a style of its own.
 */
import { View } from 'react-native';
import { stylize } from '../productsPageStyles';

export function PageDots({ pagesCount, selectedPage }: { pagesCount: number; selectedPage: number }) {
  // With one page or none there is nothing to tell apart.
  if (pagesCount < 2) return null;
  return (
    <View style={stylize('pageIndicator')}>
      {Array.from({ length: pagesCount }, (_, page) => (
        <View key={page} style={stylize(page === selectedPage ? 'selectedDotStyle' : 'dotStyle')} />
      ))}
    </View>
  );
}

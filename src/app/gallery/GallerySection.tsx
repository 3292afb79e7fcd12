/*
 * Gives the gallery pages their common frame: a heading with the parts below it, spaced evenly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { Text } from '@/ui/Text';

type GallerySectionProps = { title: string; style?: StyleProp<ViewStyle>; children: ReactNode };

export function GallerySection({ title, style, children }: GallerySectionProps) {
  // The caller's style comes last and so overrides the spacing here: a row with gap 16 replaces
  // the 12.
  return (
    <View style={styles.section}>
      <Text role="heading" style={[baseStyles().textPageTitle, styles.title]}>
        {title}
      </Text>
      <View style={[styles.parts, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  title: { marginHorizontal: 12, marginBottom: 8 },
  parts: { gap: 12 },
});

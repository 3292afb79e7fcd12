import { Image, StyleSheet, View } from 'react-native';
import type { PictureProps } from './contract';

export const Picture = ({ source, placeholder, shade, style, children, ref }: PictureProps) => (
  <View ref={ref} style={style}>
    <Image source={placeholder} resizeMode="stretch" style={styles.layer} />
    {/* Android would decode a picture from the web at its full size, however small the box. */}
    <Image source={source} resizeMethod="resize" style={styles.layer} />
    {shade && <View style={[styles.layer, { experimental_backgroundImage: shade }]} />}
    {children}
  </View>
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});

import { Image, StyleSheet } from 'react-native';
import type { PictureProps } from './contract';

export const Picture = ({ source, placeholder }: PictureProps) => (
  <>
    <Image source={placeholder} resizeMode="stretch" style={styles.picture} />
    <Image source={source} style={styles.picture} />
  </>
);

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});

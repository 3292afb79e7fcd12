import { StyleSheet, type ImageStyle } from 'react-native';

/** Lays an `Image` over its whole box. A picture that the app carries brings a size of its own, which has to go. */
export const pictureFill: ImageStyle = { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' };

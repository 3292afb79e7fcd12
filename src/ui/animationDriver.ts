import { Platform } from 'react-native';

/** Phones run transforms and opacities beside the script; browsers have no such driver. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };

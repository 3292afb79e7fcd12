import { Animated } from 'react-native';

// eslint-disable-next-line no-restricted-properties
export const AnimatedFlatList = Animated.FlatList;

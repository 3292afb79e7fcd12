/**
 * Gives types to two deep imports from react-native-web; of the list, only the one method that
 * gets replaced is declared.
 */
declare module 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList' {
  const AnimatedFlatList: typeof import('react-native').Animated.FlatList;
  export default AnimatedFlatList;
}

declare module 'react-native-web/dist/vendor/react-native/VirtualizedList' {
  const VirtualizedList: { prototype: { setupWebWheelHandler: () => void } };
  export default VirtualizedList;
}

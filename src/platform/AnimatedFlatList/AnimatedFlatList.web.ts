import VirtualizedList from 'react-native-web/dist/vendor/react-native/VirtualizedList';

// Only lists that are upside down need it, and there are none. The browser would wait for it at each turn of the wheel,
// and it has the whole page laid out.
VirtualizedList.prototype.setupWebWheelHandler = () => {};

/** In browsers `Animated` comes without its lists, which would be in the first script with it: `metro.config.js`. */
export { default as AnimatedFlatList } from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList';

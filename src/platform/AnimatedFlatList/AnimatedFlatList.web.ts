/** In browsers `Animated` comes without its lists, which would be in the first script with it: `metro.config.js`. */
export { default as AnimatedFlatList } from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList';

/*
 * Draws a large spinner: grey on the main page whatever `color` says, otherwise in the given
 * colour, and without one in white, or in the indicator's default for a grouped event. A given
 * `style` replaces the default box instead of adding to it.
 */
import { StyleSheet, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Spinner } from './Spinner';

export type IosLoaderProps = {
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** On a grouped event's page the indicator keeps its own colour. */
  isGroupedEvent?: boolean;
  isMainPage?: boolean;
};

export function IosLoader({ color, style, isGroupedEvent, isMainPage }: IosLoaderProps) {
  const ownColor = isGroupedEvent ? undefined : '#FFFFFF';
  return (
    <Spinner size="large" color={isMainPage ? 'grey' : (color ?? ownColor)} style={style ?? styles.box} />
  );
}

const styles = StyleSheet.create({
  box: { height: 80, alignItems: 'center', justifyContent: 'center', padding: 8 },
});

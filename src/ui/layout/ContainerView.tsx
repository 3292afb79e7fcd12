import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type ContainerViewProps = { styleContainer?: StyleProp<ViewStyle>; children?: ReactNode };

/** A box that fills its parent unless it is given a style. */
export function ContainerView({ styleContainer = styles.fullSize, children }: ContainerViewProps) {
  return <View style={styleContainer}>{children}</View>;
}

const styles = StyleSheet.create({ fullSize: { flex: 1 } });

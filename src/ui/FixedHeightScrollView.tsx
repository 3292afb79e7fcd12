import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { keyboard } from '@/platform/keyboard/keyboard';

type FixedHeightScrollViewProps = {
  scrollStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Keeps its content at the height it first had, so that it scrolls when the keyboard takes room away. */
export function FixedHeightScrollView({ scrollStyle, containerStyle, children }: FixedHeightScrollViewProps) {
  // Before the first drawing: later it would take the focus from an input inside.
  useState(() => keyboard.dismiss());
  const [height, setHeight] = useState(0);

  const keepFirstHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!height) setHeight(Math.trunc(nativeEvent.layout.height));
  };

  return (
    <ScrollView
      style={[styles.fullSize, scrollStyle]}
      contentContainerStyle={[height > 0 && { height }, containerStyle]}
      onLayout={keepFirstHeight}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fullSize: { flex: 1 } });

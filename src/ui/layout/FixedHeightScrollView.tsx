import { useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  TextInput,
  type View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { keyboard } from '@/platform/keyboard/keyboard';

type FixedHeightScrollViewProps = {
  scrollStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Room for the button that follows a field. */
const BELOW_FIELD = 80;

/** Keeps its content at the height it first had, so that it scrolls when the keyboard takes room away. */
export function FixedHeightScrollView({ scrollStyle, containerStyle, children }: FixedHeightScrollViewProps) {
  // Before the first drawing: later it would take the focus from an input inside.
  const [bornUnderKeyboard] = useState(() => {
    const covered = keyboard.coveredHeight(0) > 0;
    keyboard.dismiss();
    return covered;
  });
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null!);
  const offset = useRef(0);
  const contentHeight = useRef(0);
  const [height, setHeight] = useState(0);

  const keepFirstHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    const room = Math.trunc(nativeEvent.layout.height);
    // The keyboard of the page before may still have been on its way out.
    if (!height || (bornUnderKeyboard && room > height)) setHeight(room);
    else if (Platform.OS === 'ios' && room < height) revealFocusedField(room);
  };

  // Android's scroll views do this by themselves when they shrink.
  const revealFocusedField = (room: number) => {
    if (!content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      content.current,
      (_x, top, _width, fieldHeight) => {
        // A long form is higher than the room that it first had.
        const end = Math.max(height, contentHeight.current) - room;
        const y = Math.min(top, top + fieldHeight + BELOW_FIELD - room, end);
        if (y > offset.current) scroll.current?.scrollTo({ y });
      },
    );
  };

  return (
    <ScrollView
      ref={scroll}
      innerViewRef={content}
      // Otherwise the first tap on a button would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
      style={[styles.fullSize, scrollStyle]}
      contentContainerStyle={[height > 0 && { height }, containerStyle]}
      onContentSizeChange={(_, measured) => (contentHeight.current = measured)}
      onLayout={keepFirstHeight}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fullSize: { flex: 1 } });

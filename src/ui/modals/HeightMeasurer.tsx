/*
 * Renders its children two window widths to the left of their place, hidden from screen readers,
 * and hands on the height of each layout. The check for a usable value is attached to the
 * component, so that callers can use it too.
 */
import { memo, type ReactNode } from 'react';
import { View, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';

type HeightMeasurerProps = { onHeightDefined?: (height: number) => void; children?: ReactNode };

/** Lays its children out beside the screen and tells their height. */
function Measurer({ onHeightDefined, children }: HeightMeasurerProps) {
  const tellHeight = (event: LayoutChangeEvent) => {
    if (layoutValueIsValid(event, 'height')) onHeightDefined?.(event.nativeEvent.layout.height);
  };
  return (
    <View
      aria-hidden
      style={{ position: 'absolute', left: -2 * windowSize.get().width, flex: 1 }}
      onLayout={tellHeight}
    >
      {children}
    </View>
  );
}

/**
 * A height of 0 passes, being a number; a missing event, layout or key doesn't.
 */
const layoutValueIsValid = (event: Partial<LayoutChangeEvent> | undefined, key: keyof LayoutRectangle) =>
  typeof event?.nativeEvent?.layout?.[key] === 'number';

export const HeightMeasurer = Object.assign(memo(Measurer), { layoutValueIsValid });

import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Tells that less than one screen of a list is left, once for each length of the list, for its scroll view. A
 * FlatList's own `onEndReached` stays silent when the guest jumps to the end of rows that aren't drawn yet.
 */
function endWatch(onEnd: () => void) {
  let seen = { offset: 0, height: 0, length: 0 };
  let toldAt = 0;

  function look(change: Partial<typeof seen>) {
    seen = { ...seen, ...change };
    const { offset, height, length } = seen;
    if (length - offset > 2 * height) toldAt = 0;
    else if (height && length !== toldAt) {
      toldAt = length;
      onEnd();
    }
  }

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => look({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, length: number) => look({ length }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      look({ offset: nativeEvent.contentOffset.y, length: nativeEvent.contentSize.height }),
  };
}

export function useEndReached(onEnd: () => void) {
  const [watch] = useState(() => endWatch(onEnd));
  return watch;
}

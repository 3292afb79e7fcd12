import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useWindowSize } from '@/platform/windowSize/useWindowSize';
import { SnapList } from './SnapList';

type CarouselProps<Item> = {
  items: Item[];
  firstItem: number;
  /** An item's width, as a part of the window's. */
  itemShare: number;
  inactiveScale: number;
  inactiveOpacity: number;
  label: string;
  /** What screen readers say of the current item. */
  nameOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
};

/** So many items are drawn on each side of the current one. */
const reach = 2;

/** Cards side by side, the current one in the middle. Only those near it are drawn. */
export function Carousel<Item>({
  items,
  firstItem,
  itemShare,
  inactiveScale,
  inactiveOpacity,
  label,
  nameOf,
  renderItem,
}: CarouselProps<Item>) {
  const windowWidth = useWindowSize().width;
  const width = Math.round(windowWidth * itemShare);
  const [chosen, setChosen] = useState(firstItem);
  const current = Math.max(0, Math.min(chosen, items.length - 1));
  const [position] = useState(() => new Animated.Value(current));
  const first = Math.max(0, current - reach);
  const near = items.slice(first, current + reach + 1);

  const fade = (index: number, aside: number) =>
    position.interpolate({
      inputRange: [index - 1, index, index + 1],
      outputRange: [aside, 1, aside],
      extrapolate: 'clamp',
    });

  return (
    <SnapList
      horizontal
      count={items.length}
      itemSize={width}
      inset={(windowWidth - width) / 2}
      index={current}
      onChange={setChosen}
      onPosition={now => position.setValue(now)}
      label={label}
      valueText={items[current] && nameOf(items[current])}
      style={styles.carousel}
    >
      <View style={{ width: items.length * width }}>
        {near.map((item, at) => {
          const index = first + at;
          const look = {
            opacity: fade(index, inactiveOpacity),
            transform: [{ scale: fade(index, inactiveScale) }],
          };
          return (
            <Animated.View key={index} style={[styles.slide, { left: index * width, width }, look]}>
              {renderItem(item)}
            </Animated.View>
          );
        })}
      </View>
    </SnapList>
  );
}

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  slide: { position: 'absolute', top: 0, bottom: 0 },
});

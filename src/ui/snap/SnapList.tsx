import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSnapInput } from './useSnapInput';

export type SnapListHandle = { goTo: (index: number) => void };

type SnapListProps = {
  horizontal?: boolean;
  count: number;
  /** Of an item, along the list. */
  itemSize: number;
  /** The room before the first item and after the last. */
  inset: number;
  index: number;
  onChange: (index: number) => void;
  /** At every move, in items. */
  onPosition?: (position: number) => void;
  /** What screen readers call the list and its current item. */
  label: string;
  valueText?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  ref?: Ref<SnapListHandle>;
};

/** A list that hasn't moved for so long has come to rest (browsers don't tell). */
const restAfter = 120;
const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

/** A scrolling list that settles on a whole item: by finger, mouse, keys or screen reader. */
export function SnapList({
  horizontal = false,
  count,
  itemSize,
  inset,
  index,
  onChange,
  onPosition,
  label,
  valueText,
  style,
  children,
  ref,
}: SnapListProps) {
  const scroller = useRef<ScrollView>(null);
  const place = useRef({ index, position: index, heldAt: index, held: false, aiming: false, placed: false });
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offsetOf = (item: number) =>
    horizontal ? { x: item * itemSize, y: 0 } : { x: 0, y: item * itemSize };
  const [firstOffset] = useState(() => offsetOf(index));

  const choose = (item: number) => {
    const inside = Math.max(0, Math.min(Math.round(item), count - 1));
    if (inside === place.current.index) return;
    place.current.index = inside;
    onChange(inside);
  };
  const scroll = (animated: boolean) => {
    // The items that pass on the way are no choices.
    place.current.aiming = Math.abs(place.current.position - place.current.index) * itemSize >= 1;
    scroller.current?.scrollTo({ ...offsetOf(place.current.index), animated });
  };
  const goTo = (item: number) => {
    choose(item);
    scroll(true);
  };
  const step = (by: number) => goTo(place.current.index + by);
  const interrupt = () => {
    place.current.aiming = false;
  };
  const settleSoon = () => {
    clearTimeout(rest.current);
    if (Platform.OS === 'web') rest.current = setTimeout(() => place.current.held || scroll(true), restAfter);
  };

  useImperativeHandle(ref, () => ({ goTo }));
  useSnapInput(scroller, {
    horizontal,
    interrupt,
    step,
    hold() {
      Object.assign(place.current, { held: true, aiming: false, heldAt: place.current.index });
    },
    release(pulled = 0) {
      place.current.held = false;
      if (!horizontal) return settleSoon();
      const cards = Math.abs(pulled) / itemSize;
      // A short pull turns a card too.
      goTo(place.current.heldAt + Math.sign(pulled) * (cards > 0.15 ? Math.max(1, Math.round(cards)) : 0));
    },
  });

  const follow = useEffectEvent((item: number) => {
    place.current.index = item;
    scroll(false);
  });
  const told = useRef(new Set<number>());
  useEffect(() => {
    // An index that the list told itself may come back late, when it has moved on.
    if (!told.current.has(index) && index !== place.current.index) follow(index);
    if (index === place.current.index) told.current.clear();
  }, [index]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A covered page has no size in a browser, and its lists lose their place.
    if (!place.current.placed || nativeEvent.layoutMeasurement.width === 0) return;
    const position = nativeEvent.contentOffset[horizontal ? 'x' : 'y'] / itemSize;
    place.current.position = position;
    onPosition?.(position);
    if (!place.current.aiming) {
      choose(position);
      told.current.add(place.current.index);
    } else if (Math.abs(position - place.current.index) * itemSize < 1) interrupt();
    settleSoon();
  };

  const takePlace = (width: number) => {
    place.current.placed = width > 0;
    if (width > 0) scroll(false);
  };

  const slider: ViewProps = {
    accessible: true,
    tabIndex: 0,
    role: 'slider',
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': count - 1,
    'aria-valuenow': index,
    'aria-valuetext': valueText,
    accessibilityActions: adjustments,
    onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
  };

  // A slider hides what it holds from screen readers. That suits a wheel's rows; cards get theirs beside them.
  return (
    <View {...(!horizontal && slider)} style={style}>
      {horizontal && <View {...slider} style={styles.behind} />}
      <ScrollView
        ref={scroller}
        aria-hidden={!horizontal}
        horizontal={horizontal}
        nestedScrollEnabled
        snapToInterval={itemSize}
        disableIntervalMomentum={horizontal}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        contentOffset={firstOffset}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={interrupt}
        onContentSizeChange={takePlace}
        style={styles.scroller}
        contentContainerStyle={horizontal ? { paddingHorizontal: inset } : { paddingVertical: inset }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ scroller: { flex: 1 }, behind: StyleSheet.absoluteFill });

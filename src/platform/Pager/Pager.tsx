import { Children, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { windowSize } from '../windowSize/windowSize';
import type { PagerProps } from './contract';
import { hidePages } from './hidePages';
import { useMouseSwipe } from './useMouseSwipe';

/** A pager that hasn't moved for so long has come to rest (browsers don't tell). */
const restAfter = 100;
const isOn = (page: number, position: number) => Math.abs(position - page) < 0.02;

export function Pager({
  children,
  initialPage = 0,
  style,
  swipeEnabled = true,
  onPageScroll,
  onPageSelected,
  ref,
}: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  const pages = useRef<(View | null)[]>([]);
  const [width, setWidth] = useState(() => windowSize.get().width);
  /** `position` is where it stood last. It `isCutOff` when a page has covered it on its way. */
  const place = useRef({ selected: initialPage, target: initialPage, position: 0, isCutOff: false });
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const scrollTo = (page: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: page * width, animated });

  const aimAt = (page: number) => {
    place.current.target = page;
    hidePages(pages.current, page);
  };

  const settleOn = (page: number) => {
    clearTimeout(rest.current);
    aimAt(page);
    if (page === place.current.selected) return;
    place.current.selected = page;
    onPageSelected?.(page);
  };

  useImperativeHandle(ref, () => ({
    setPage(page, { animated = true } = {}) {
      aimAt(Math.max(0, Math.min(page, Children.count(children) - 1)));
      scrollTo(place.current.target, animated);
    },
  }));

  // A new width moves every page: the one that was shown stays.
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ x: place.current.target * width, animated: false });
    hidePages(pages.current, place.current.target);
  }, [width]);

  useEffect(() => () => clearTimeout(rest.current), []);

  useMouseSwipe(scroller, { enabled: swipeEnabled, width, onSwipe: (page: number) => scrollTo(page, true) });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Browsers tell of a scroll a moment later. By then another page may cover this one, and the pager seems to be at 0.
    if (nativeEvent.layoutMeasurement.width === 0) return;
    const position = nativeEvent.contentOffset.x / width;
    place.current.position = position;
    onPageScroll?.(position);
    clearTimeout(rest.current);
    const { target, selected } = place.current;
    if (target !== selected && isOn(target, position)) return settleOn(target);
    const page = Math.round(position);
    if (isOn(page, position)) rest.current = setTimeout(() => settleOn(page), restAfter);
  };

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { target, selected, position, isCutOff } = place.current;
    // A pager on a covered page has no size and can't scroll: when it shows again it makes up for a move that was cut off.
    if (nativeEvent.layout.width === 0) {
      place.current.isCutOff = !isOn(target, position);
      return;
    }
    setWidth(nativeEvent.layout.width);
    if (target === selected && !isCutOff) return;
    place.current.isCutOff = false;
    scrollTo(target, false);
    // Where it stands there already, no scroll tells so.
    settleOn(target);
  };

  return (
    <View style={[styles.pager, style]} onLayout={onLayout}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        scrollEnabled={swipeEnabled}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={{ x: initialPage * width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={styles.scroller}
      >
        {Children.map(children, (page, index) => (
          <View
            ref={view => {
              pages.current[index] = view;
            }}
            style={{ width, height: '100%' }}
          >
            {page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden' },
  scroller: { flex: 1 },
});

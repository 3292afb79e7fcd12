import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useMouseScroll } from '@/platform/mouseDrag/useMouseScroll';

/** A row that scrolls sideways, also on a page of a pager: dragging it doesn't turn the page. */
export function SidewaysRow(props: ScrollViewProps) {
  const row = useRef<ScrollView>(null);
  useMouseScroll(row);
  return (
    <ScrollView ref={row} horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} {...props} />
  );
}

/*
 * Drives the pager with made-up layout and scroll events and checks which pages it reports, and
 * when. The steps share one pager, so each starts where the last one left it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import type { PagerHandle } from './contract';
import { Pager } from './Pager';

it('keeps all pages mounted, and tells the page on which a swipe or a call comes to rest', () => {
  jest.useFakeTimers();
  const onPageSelected = jest.fn();
  const pager = createRef<PagerHandle>();
  render(
    <Pager ref={pager} initialPage={1} onPageSelected={onPageSelected}>
      {['Home', 'Events', 'Shops', 'Offers'].map(name => (
        <Text key={name}>{name}</Text>
      ))}
    </Pager>,
  );
  expect(screen.getAllByText(/Home|Events|Shops|Offers/)).toHaveLength(4);

  const scroller = screen.UNSAFE_getByType(ScrollView);
  const width = 390;
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width } } });
  const tell = (x: number, layoutMeasurement = { width }) =>
    fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { x }, layoutMeasurement } });
  const scroll = (...places: number[]) => places.forEach(place => tell(place * width));

  pager.current?.setPage(3);
  // Position 2 starts the rest timer, but the next scroll clears it; reaching the target 3 reports
  // at once, without any wait.
  scroll(1.5, 2, 2.5, 3);
  expect(onPageSelected.mock.calls).toEqual([[3]]);

  // 1.4 is on no page, so even a second of stillness reports nothing.
  scroll(2.6, 2, 1.4);
  jest.advanceTimersByTime(1000);
  expect(onPageSelected).toHaveBeenCalledTimes(1);
  scroll(1);
  jest.advanceTimersByTime(1000);
  expect(onPageSelected.mock.calls).toEqual([[3], [1]]);

  // Another page covers it before the browser tells of the last scroll, and then goes.
  pager.current?.setPage(2);
  // A scroll with width 0 is ignored. The next layout finds target 2 still different from selected
  // 1 and settles there.
  tell(0, { width: 0 });
  jest.advanceTimersByTime(1000);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width } } });
  expect(onPageSelected.mock.calls).toEqual([[3], [1], [2]]);

  // A finger was moving it when it was covered.
  const { scrollTo } = scroller.instance as { scrollTo: jest.Mock };
  // 2.4 is more than 0.02 from the target 2, so the layout of width 0 marks the move as cut off;
  // the next one scrolls to 2 × 390 = 780.
  scroll(2.4);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 0 } } });
  scrollTo.mockClear();
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width } } });
  expect(scrollTo.mock.calls).toEqual([[{ x: 2 * width, animated: false }]]);
});

/*
 * Checks which of the measured heights `FixedHeightScrollView` gives to its content.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { FixedHeightScrollView } from './FixedHeightScrollView';

it('keeps the first height that it is given, also when the keyboard takes some of it away', () => {
  render(<FixedHeightScrollView />);
  const view = screen.UNSAFE_getByType(ScrollView);

  // 0 counts as not measured yet and sets no height, 640.7 is cut to 640 and kept, and the smaller
  // 400 changes nothing.
  const heights = [0, 640.7, 400].map(height => {
    fireEvent(view, 'layout', { nativeEvent: { layout: { height } } });
    return StyleSheet.flatten(view.props.contentContainerStyle).height;
  });

  expect(heights).toEqual([undefined, 640, 640]);
});

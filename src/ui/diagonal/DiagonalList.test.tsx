/*
 * Checks the arithmetic that places tilted bands, the plain column of a level brand, and the
 * picture that a diagonal block chooses for each kind of source. Positions are read from the
 * flattened styles, since no real layout is measured here.
 */
import { render, screen } from '@testing-library/react-native';
import { Image, StyleSheet, View } from 'react-native';
import { config } from '@/core/config/config';
import { specificImages } from '@/core/config/specificImages';
import type { UiConfig } from '@/core/config/UiConfig';
import { loadTestTheme } from '@/theme/testTheme';
import { uiConfigs } from '@brands/uiConfigs';
import { DiagonalImage } from './DiagonalImage';
import { DiagonalList } from './DiagonalList';

// Set anew for each test, because one of them switches to a level brand halfway.
beforeEach(() => {
  loadTestTheme();
  config.UI_CONFIG = uiConfigs.Zef as UiConfig;
  specificImages.DEFAULT_BACKGROUND = { uri: 'default' };
});

const sizeOf = (view: { props: { style?: unknown } }) => {
  const { height, top } = StyleSheet.flatten(view.props.style as object) as { height?: number; top?: number };
  return { height, top };
};

// The offset is 25 here. Two bands of 200 make 400 and start at -25; cut on the top, they start at
// 25 and the list grows by 2 × 25 to 450. The null child is dropped before bands are counted, so
// it leaves no gap.
it.each([
  ['above the edge', false, { height: 400, tops: [-25, 175] }],
  ['cut on the top', true, { height: 450, tops: [25, 225] }],
])('lays bands %s, and none for an empty child', (_case, cutOnTheTop, expected) => {
  render(
    <DiagonalList itemHeight={200} cutOnTheTop={cutOnTheTop}>
      {[<View key="a" />, null, <View key="b" />]}
    </DiagonalList>,
  );
  const bands = screen.root.children as (typeof screen.root)[];
  expect({ height: sizeOf(screen.root).height, tops: bands.map(band => sizeOf(band).top) }).toEqual(expected);
});

// The count of bands is taken as at least one, so an empty list is 1 × 200 high.
it('is as high as one band without children, and a plain column in a level brand', () => {
  render(<DiagonalList itemHeight={200}>{[]}</DiagonalList>);
  expect(sizeOf(screen.root).height).toBe(200);

  config.UI_CONFIG = uiConfigs.Tavlero as UiConfig;
  screen.rerender(<DiagonalList itemHeight={200}>{[<View key="a" />]}</DiagonalList>);
  expect(sizeOf(screen.root).height).toBeUndefined();
});

it.each([
  ['a remote picture', { uri: 'remote' }, { uri: 'remote' }],
  ['a picture that the app carries', 7, 7],
  ['the default picture for an address that is missing', {}, { uri: 'default' }],
  ['nothing without a source', undefined, undefined],
])('shows %s', (_case, uri, shown) => {
  render(<DiagonalImage itemHeight={200} uri={uri} />);
  // When nothing is drawn the list of images is empty and `at(-1)` gives undefined, which is what
  // the last case expects.
  expect(screen.UNSAFE_queryAllByType(Image).at(-1)?.props.source).toEqual(shown);
});

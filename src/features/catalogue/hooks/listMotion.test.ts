/*
 * Checks the numbers behind two list animations: how far the filters bar has moved after a series
 * of scroll events, and how opaque and how far shifted a row is at a given moment. No animation
 * runs: the values are set by hand and read back with `now`.
 */
import { Animated, Platform } from 'react-native';
import { startupOverrides } from '@/app/start/startupOverrides';
import { windowSize } from '@/platform/windowSize/windowSize';
import { rowMotion, type RowPlace } from './rowMotion';
import { barMotion } from './useFiltersBarMotion';

beforeEach(() => {
  startupOverrides();
  // `rowMotion` reads the window at each call, so the expected shifts of 800 and -400 rest on this
  // height.
  jest.spyOn(windowSize, 'get').mockReturnValue({ width: 400, height: 800 });
});
afterEach(() => jest.restoreAllMocks());

/** What an animated value is now; also of one that never moves. */
const now = (value: unknown) =>
  typeof value === 'number' ? value : (value as { __getValue(): number }).__getValue();

it('moves the filters out of view at half the speed of the list, and back as soon as it turns', () => {
  // Has to come before `barMotion`, which picks its way of moving by the platform as it is called.
  // `restoreAllMocks` puts the platform back.
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { translateY, onScroll, show } = barMotion(60, () => {});
  const shiftAt = (y: number) => {
    const contentOffset = { x: 0, y };
    const sizes = {
      contentSize: { width: 400, height: 5000 },
      layoutMeasurement: { width: 400, height: 800 },
    };
    (onScroll as (event: object) => void)({ nativeEvent: { contentOffset, ...sizes } });
    return now(translateY);
  };
  // The bar follows 120 of scrolling at most, twice its height. 900 therefore counts as 120 and
  // gives -60; going back by 30 leaves 90, hence -45.
  expect([60, 120, 900, 870].map(shiftAt)).toEqual([-30, -60, -60, -45]);
  // Beyond the end, as far as the list can be pulled.
  expect(shiftAt(4300)).toBe(-45);
  // No scroll event is needed: the 90 still followed are taken back at once.
  show();
  expect(now(translateY)).toBeCloseTo(0);
});

it.each<
  [string, number, RowPlace, { appear: number; part: number }, { opacity: number; translateY: number }]
>([
  ['waits below the window', 0, null, { appear: 0, part: 0 }, { opacity: 0, translateY: 800 }],
  ['has arrived', 3, null, { appear: 4, part: 0 }, { opacity: 1, translateY: 0 }],
  ['was never on the first screen', 4, null, { appear: 0, part: 0 }, { opacity: 1, translateY: 0 }],
  ['leaves upwards', 0, 'above', { appear: 4, part: 0.5 }, { opacity: 1, translateY: -400 }],
  ['leaves downwards', 2, 'below', { appear: 4, part: 1 }, { opacity: 1, translateY: 800 }],
  [
    'is opened, and stays until the others have left',
    1,
    'opened',
    { appear: 4, part: 1 },
    { opacity: 1, translateY: 0 },
  ],
  ['is opened, and fades', 1, 'opened', { appear: 4, part: 1.5 }, { opacity: 0.5, translateY: 0 }],
])('draws a row that %s', (_, index, place, { appear, part }, expected) => {
  // The cases assume four rows on the first screen, so row 3 still comes in and row 4 is simply
  // there. Half of `part`'s first step moves a row by half a window, -400.
  const motion = rowMotion(index, place, {
    appear: new Animated.Value(appear),
    part: new Animated.Value(part),
  });
  expect({ opacity: now(motion.opacity), translateY: now(motion.translateY) }).toEqual(expected);
});

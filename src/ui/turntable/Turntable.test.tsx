/*
 * Checks the card's size and the direction of a swipe as plain calculations, then drives the
 * rendered card under fake timers. A layout event has to come before time is moved on, since it
 * gives the card its size and starts the delay after which a cover can be erased. From there
 * `wait` is what lets turns and the reveal finish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startupOverrides } from '@/app/start/startupOverrides';
import { Text } from '../Text';
import { getFlipCardLayoutStyle } from './fitCard';
import { SwipeGesture } from './SwipeGesture';
import { Turntable } from './Turntable';

jest.mock('@/platform/Lottie/Lottie', () => ({ Lottie: () => null }));

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const measure = () =>
  fireEvent(screen.getByTestId('turntable'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 700 } },
  });
const turn = () => fireEvent(screen.getByTestId('turntableTouch'), 'accessibilityAction');
/**
 * Both faces can be mounted at once. The query passes over `aria-hidden` ones, so this lists what
 * is turned up and uncovered.
 */
const faceUp = () => screen.queryAllByText(/front|back/).map(text => text.props.children);
const faces = { frontSide: <Text>front</Text>, backSide: <Text>back</Text> };

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// 400 by 700 less the margins is 340 by 620, too tall for the ratio, so the width gives up one:
// 339, and 339 * 1.4 = 474.6. 300 by 420 has the ratio and stays. The last area is smaller than
// its margins and ends at zero.
it.each([
  [400, 700, 339, 474.6],
  [360, 500, 300, 420],
  [400, 300, 200, 280],
  [40, 10, 0, 0],
])('fits a card into %d by %d', (width, height, cardWidth, cardHeight) => {
  expect(getFlipCardLayoutStyle({ width, height })).toEqual({
    width: cardWidth,
    height: expect.closeTo(cardHeight),
    left: (width - cardWidth) / 2,
    top: expect.closeTo((height - cardHeight) / 2),
  });
});

it.each([
  [0, 0, []],
  [1, 0, ['isSwipeRight']],
  [-30, 20, ['isSwipeLeft']],
  [20, -30, ['isSwipeUp']],
])('tells the direction of a touch that moved by %d, %d', (dx, dy, directions) => {
  const gesture = Object.entries(SwipeGesture({ dx, dy, vx: 0, vy: 0 }));
  expect(
    gesture.filter(([name, holds]) => name.startsWith('isSwipe') && holds).map(([name]) => name),
  ).toEqual(directions);
});

it('turns once for two quick swipes, and shows its front when it loses its back', () => {
  render(<Turntable {...faces} />);
  measure();
  expect(faceUp()).toEqual(['front']);
  turn();
  // Comes while the first turn runs and must be dropped: two half turns would end at the front
  // again.
  turn();
  wait(1000);
  expect(faceUp()).toEqual(['back']);

  screen.rerender(<Turntable {...faces} backSide={null} />);
  expect(faceUp()).toEqual(['front']);
});

describe('a covered card', () => {
  const reveal = jest.fn();
  const card = (isScratched: boolean) => (
    <Turntable
      {...faces}
      isScratchFrontSide
      isScratched={isScratched}
      scratchTitle="Rub"
      scratchCallback={reveal}
    />
  );
  const rub = () =>
    fireEvent(screen.getByTestId('scratchCanvas'), 'responderGrant', {
      nativeEvent: { locationX: 9, locationY: 9 },
    });

  beforeEach(() => {
    reveal.mockClear();
    render(card(false));
    expect(faceUp()).toEqual([]);
    measure();
    // A minute without a touch must not start the clock.
    wait(60_000);
    expect(screen.getByText('Rub')).toBeTruthy();
    rub();
    wait(14_999);
  });

  it('is revealed once, 15 seconds after the first rub', () => {
    // A second rub must not restart the clock, or the millisecond left would be too short.
    rub();
    expect([faceUp(), screen.queryByText('Rub'), reveal.mock.calls]).toEqual([[], null, []]);
    wait(1);
    expect(reveal).toHaveBeenCalledTimes(1);
    wait(60_000);
    expect(reveal).toHaveBeenCalledTimes(1);
  });

  it('stops its clock when the page opens it', () => {
    screen.rerender(card(true));
    wait(60_000);
    expect([faceUp(), reveal.mock.calls]).toEqual([['front'], []]);
  });
});

/*
 * Checks that the page keeps the text and callback of the request that ended, and that it stays
 * out of sight before it drops in. Time is faked, so the animation moves only as far as a test
 * advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { texts } from '@/core/texts/texts';
import { loadTestTheme } from '@/theme/testTheme';
import { nativeDriver } from '../animationDriver';
import { EmptyPage } from './EmptyPage';

beforeEach(() => {
  // Keeps the animation in the script, where the fake timers can drive it.
  nativeDriver.useNativeDriver = false;
  jest.useFakeTimers();
  loadTestTheme('Tavlero');
});
afterEach(() => jest.useRealTimers());

/**
 * The page starts out invisible, and queries may pass over hidden elements unless told otherwise.
 */
const hidden = { includeHiddenElements: true };

it('offers to try again, and speaks of the request that has ended until the next one ends', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  render(<EmptyPage isLoading text="" callBack={first} />);
  expect(screen.getByLabelText(texts.stillLoadingFeature, hidden)).toBeOnTheScreen();

  screen.rerender(<EmptyPage isLoading={false} text="No messages" callBack={first} />);
  // `isLoading` stays false, so the memoized page skips this redraw and the press below still
  // reaches `first`.
  screen.rerender(<EmptyPage isLoading={false} text="Something else" callBack={second} />);
  fireEvent.press(screen.getByLabelText(texts.tryAgainButton, hidden));

  expect(screen.getByText('No messages', hidden)).toBeOnTheScreen();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
});

it('drops in, out of sight for the first 400 ms', () => {
  render(<EmptyPage isLoading={false} text="No messages" callBack={jest.fn()} />);
  const text = () => screen.getByText('No messages', hidden);

  act(() => jest.advanceTimersByTime(390));
  expect(text()).not.toBeVisible();
  act(() => jest.advanceTimersByTime(3000));
  expect(text()).toBeVisible();
});

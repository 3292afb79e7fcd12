/*
 * Checks what a fading window does with Back, with touches and, on iOS, with other windows. The
 * first test drives a fake back button that the windows register with; the next two move fake
 * timers past the time in which a window takes no touch. The iOS tests read which Modals are
 * visible and report the end of a fade by hand, since nothing fades here.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Modal, Platform, View, type GestureResponderEvent } from 'react-native';
import { backButton, pressBack } from '@/platform/backButton/backButton.fake';
import { useSecondTap } from '@/platform/secondTap/secondTap';
import { FadingModal } from './FadingModal';
import { WindowsInTurn } from './WindowsInTurn';

// Jest lifts this call above the imports, hence the `require` inside. The window then registers
// with the same fake that `pressBack` drives.
jest.mock('@/platform/backButton/backButton', () => require('@/platform/backButton/backButton.fake'));

it('gives Back to the window in front, and never past one that stays open', () => {
  // Four presses leave three entries: 'upper', nothing while the upper window has no handler,
  // 'lower', and 'page' once both are closed. The second press must not fall through to 'lower'.
  const heard: string[] = [];
  // `push` gives the new length, so this is true: the page says that it has handled Back.
  const leavePage = backButton.onPress(() => heard.push('page') > 0);
  const windows = (lower: boolean, upper: boolean, closable = true) => (
    <FadingModal visible={lower} backdrop={null} onRequestClose={() => heard.push('lower')}>
      <FadingModal
        visible={upper}
        backdrop={null}
        onRequestClose={closable ? () => heard.push('upper') : undefined}
      >
        {null}
      </FadingModal>
    </FadingModal>
  );

  const { rerender } = render(windows(true, true));
  pressBack();
  for (const next of [windows(true, true, false), windows(true, false), windows(false, false)]) {
    rerender(next);
    pressBack();
  }
  leavePage();
  expect(heard).toEqual(['upper', 'lower', 'page']);
});

it.each([
  ['it has come in', false, 250],
  ['its choices can have been read', true, 600],
])('takes no touch until %s', (_, isChoice, ms) => {
  jest.useFakeTimers();
  render(
    <FadingModal visible isChoice={isChoice} backdrop={null}>
      {null}
    </FadingModal>,
  );
  // `findByType` doesn't search below a match, so this is the outer View, whose capture handler is
  // asked before anything inside it.
  const outermost = screen.UNSAFE_getByProps({ visible: true }).findByType(View);
  const keepsTouch = () => outermost.props.onStartShouldSetResponderCapture();
  jest.advanceTimersByTime(ms - 1);
  expect(keepsTouch()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(keepsTouch()).toBe(false);
  // With the clock a minute back, the time since opening is negative: 250 - 60000 = -59750. Its
  // absolute value is past the limit; without that the window would take no touch for a minute.
  jest.setSystemTime(Date.now() - 60_000);
  expect(keepsTouch()).toBe(false);
});

it('keeps the second of two taps on it off the page below', () => {
  jest.useFakeTimers();
  const { result: page } = renderHook(() => useSecondTap({ current: null }, 'page'));
  const stopPropagation = jest.fn();
  const tapPage = () =>
    page.current.onStartShouldSetResponderCapture!({ stopPropagation } as unknown as GestureResponderEvent);
  const draw = (visible: boolean) => (
    <FadingModal visible={visible} backdrop={null}>
      {null}
    </FadingModal>
  );
  const { rerender } = render(draw(true));
  // Past the 250 of the fade. The first tap goes through; closing the window then notes a new
  // front, and the same tap a moment later is stopped.
  jest.advanceTimersByTime(350);
  tapPage();
  expect(stopPropagation).not.toHaveBeenCalled();
  rerender(draw(false));
  tapPage();
  expect(stopPropagation).toHaveBeenCalled();
});

describe('on iOS, which drops a window that opens beside another', () => {
  // `null` removes the first window altogether, while `false` only closes it. The inner one lies
  // in the first, so it queues apart from the second.
  const draw = (first: boolean | null, second: boolean, inner = false) => (
    <WindowsInTurn>
      {first !== null && (
        <FadingModal visible={first} label="first" backdrop={null}>
          <FadingModal visible={inner} label="inner" backdrop={null}>
            {null}
          </FadingModal>
        </FadingModal>
      )}
      <FadingModal visible={second} label="second" backdrop={null}>
        {null}
      </FadingModal>
    </WindowsInTurn>
  );

  function open() {
    jest.useFakeTimers();
    // Has to come before the render: WindowsInTurn makes its queue once, on its first render, and
    // only on iOS.
    jest.replaceProperty(Platform, 'OS', 'ios');
    const { rerender, UNSAFE_getAllByType } = render(draw(true, false));
    const modals = () => UNSAFE_getAllByType(Modal).map(({ props }) => props);
    const isUp = () => modals().flatMap(({ visible, 'aria-label': label }) => (visible ? label : []));
    const tellGone = () =>
      void act(() =>
        modals()
          .find(modal => modal['aria-label'] === 'first')!
          .onDismiss(),
      );
    return { rerender, isUp, tellGone };
  }

  it('a window waits until the one before it has gone, but not for one that it lies in', () => {
    // The queue starts as first, second. Closed, the first keeps its place while it fades, so
    // opened again it joins at the end: first, second, first. The report takes away the front
    // entry and lets the second up.
    const { rerender, isUp, tellGone } = open();
    rerender(draw(true, true, true));
    expect(isUp()).toEqual(['first', 'inner']);
    rerender(draw(false, true));
    expect(isUp()).toEqual([]);
    // Also when the first itself opens again while it fades out.
    rerender(draw(true, true));
    tellGone();
    expect(isUp()).toEqual(['second']);
    rerender(draw(true, false));
    act(() => jest.runAllTimers());
    expect(isUp()).toEqual(['first']);
  });

  it('a window comes up though the one before it is never told to have gone', () => {
    const { rerender, isUp } = open();
    // Without its Modal nobody can report the end of the fade, so only the queue's own timer of
    // 1000 lets the second up.
    rerender(draw(null, true));
    expect(isUp()).toEqual([]);
    act(() => jest.advanceTimersByTime(1000));
    expect(isUp()).toEqual(['second']);
  });
});

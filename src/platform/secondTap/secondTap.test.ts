/*
 * Checks on a fake clock that the phone's hook stops an early press without taking it.
 */
import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { useSecondTap } from './secondTap';

it('keeps a press off what has just come, but not until a clock that was set back has caught up', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useSecondTap({ current: null }, 'page'));
  const stopPropagation = jest.fn();
  const press = () =>
    result.current.onStartShouldSetResponderCapture!({ stopPropagation } as unknown as GestureResponderEvent);
  // Taken by the area, it would scroll no list.
  expect(press()).toBe(false);
  expect(stopPropagation).toHaveBeenCalledTimes(1);
  // The front now seems to have come 60 seconds in the future. The distance is far above 350 ms,
  // so the press goes through; a signed difference would hold it back.
  jest.setSystemTime(Date.now() - 60_000);
  press();
  expect(stopPropagation).toHaveBeenCalledTimes(1);
});

import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { useSecondTap } from './secondTap';

it('keeps a press off what has just come, but not until a clock that was set back has caught up', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useSecondTap({ current: null }, 'page'));
  const takesPress = () => !result.current.onStartShouldSetResponderCapture!({} as GestureResponderEvent);
  expect(takesPress()).toBe(false);
  jest.setSystemTime(Date.now() - 60_000);
  expect(takesPress()).toBe(true);
});

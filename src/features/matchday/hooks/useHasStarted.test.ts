import { act, renderHook } from '@testing-library/react-native';
import { useHasStarted } from './useHasStarted';

jest.mock('@/core/state/hooks', () => ({ useAppSelector: () => 'active' }));

it('waits for a match that is further away than one timer reaches', () => {
  jest.useFakeTimers();
  const wait = 40 * 24 * 3600 * 1000;
  const startTime = Date.now() + wait;
  const { result } = renderHook(() => useHasStarted(startTime));
  act(() => jest.advanceTimersByTime(wait - 1));
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBe(true);
  jest.useRealTimers();
});

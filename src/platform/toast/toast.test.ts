/*
 * Tests the browser's toasts and their list on a fake clock.
 */
import { toast } from './toast.web';
import { toastList } from './toastList';

it('shows toasts for their time, and the same words only once', () => {
  jest.useFakeTimers();
  const shown = () => toastList.get().map(({ text, position }) => `${text} ${position}`);
  toast.show('Saved');
  toast.show('No connection', { length: 'LONG', position: 'TOP' });
  jest.advanceTimersByTime(1500);
  // The new 'Saved' is due at 1500 + 2000 = 3500 ms. The first one's timer, at 2000 ms, removes
  // only its own toast.
  toast.show('Saved');
  toast.show('');
  expect(shown()).toEqual(['No connection TOP', 'Saved BOTTOM']);
  jest.advanceTimersByTime(1000);
  expect(shown()).toHaveLength(2);
  jest.advanceTimersByTime(1000);
  expect(shown()).toEqual([]);
});

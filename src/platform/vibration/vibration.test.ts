/*
 * Checks what reaches the browser: a number unchanged, a pattern without its wait of 0, or a
 * longer wait after a buzz of 0.
 */
import { vibrate } from './vibration.web';

it.each([
  [300, 300],
  [
    [0, 300, 200, 800],
    [300, 200, 800],
  ],
  [
    [500, 300],
    [0, 500, 300],
  ],
])('buzzes %j', (pattern, browserPattern) => {
  const buzz = jest.fn();
  Object.defineProperty(globalThis, 'navigator', { value: { vibrate: buzz }, configurable: true });
  vibrate(pattern);
  expect(buzz).toHaveBeenCalledWith(browserPattern);
});

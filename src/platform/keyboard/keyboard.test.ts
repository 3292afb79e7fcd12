/*
 * Checks `onShown` in the browser against a made-up viewport, where `look` holds the resize
 * listener.
 */
import { keyboard } from './keyboard.web';

it('notices the keyboard by the height that it takes, and no address bar', () => {
  let look = () => {};
  const visualViewport = {
    height: 800,
    scale: 1,
    addEventListener: (_: string, listener: () => void) => (look = listener),
    removeEventListener: () => (look = () => {}),
  };
  Object.assign(globalThis, { window: { innerHeight: 800, visualViewport } });
  const onShown = jest.fn();
  const stop = keyboard.onShown(onShown);
  // Of 800, 740 lacks only 60, an address bar; 450 lacks 350, a keyboard; 460 changes nothing; 800
  // hides it and 450 shows it again: two calls.
  for (const height of [740, 450, 460, 800, 450]) {
    visualViewport.height = height;
    look();
  }
  stop();
  expect(onShown).toHaveBeenCalledTimes(2);
});

/*
 * Plays an adapter whose state and answers a test sets through `fakeBluetooth`. State reaches the
 * app through the listeners, at once and within the call.
 */
import type { Bluetooth } from './contract';

const listeners = new Set<(state: string) => void>();
const agree = async () => {};

export const fakeBluetooth = {
  state: 'on',
  allowed: true,
  /** What the guest does when asked to switch it on, and how often that was. */
  answer: agree,
  asked: 0,
  set(state: string) {
    fakeBluetooth.state = state;
    listeners.forEach(listener => listener(state));
  },
  // Leaves the listeners subscribed and tells them nothing.
  reset: (): void =>
    void Object.assign(fakeBluetooth, { state: 'on', allowed: true, answer: agree, asked: 0 }),
};

export const bluetooth: Bluetooth = {
  requestPermission: async () => fakeBluetooth.allowed,
  start: async () => {},
  checkState: () => fakeBluetooth.set(fakeBluetooth.state),
  // Switches nothing on by itself: `answer` has to call `set`, or reject for a refusal.
  enable() {
    fakeBluetooth.asked += 1;
    return fakeBluetooth.answer();
  },
  onState(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/*
 * Plays the device's position in memory: tests set `fakePosition`, and `position` reads it anew at
 * each call. `moveTo` reaches the watchers directly and leaves `here` as it was.
 */
import type { Coordinates, PermissionResult, Position } from './contract';

type FakePosition = {
  permission: PermissionResult;
  /** What the guest answers, and how often they were asked. */
  answer: PermissionResult;
  asked: number;
  /** "slow": the device never answers. */
  here: Coordinates | 'slow' | null;
};

const atFirst: FakePosition = { permission: 'denied', answer: 'granted', asked: 0, here: null };
const watchers = new Set<(coordinates: Coordinates) => void>();

export const fakePosition = {
  ...atFirst,
  watchers,
  moveTo: (coordinates: Coordinates) => watchers.forEach(watcher => watcher(coordinates)),
  reset() {
    // The same object is filled again, so that imports of it stay valid. `atFirst` names no
    // watchers, so they are cleared separately.
    Object.assign(fakePosition, atFirst);
    watchers.clear();
  },
};

export const position: Position = {
  checkPermission: async () => fakePosition.permission,
  async requestPermission() {
    fakePosition.asked += 1;
    // The answer is kept, so a later check agrees with it.
    return (fakePosition.permission = fakePosition.answer);
  },
  async getCurrent() {
    const { here } = fakePosition;
    if (!here) throw new Error('No position');
    return here === 'slow' ? new Promise<Coordinates>(() => {}) : here;
  },
  watch(listener) {
    watchers.add(listener);
    return () => void watchers.delete(listener);
  },
};

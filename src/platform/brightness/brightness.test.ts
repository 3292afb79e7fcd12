/*
 * Checks that quick calls to raise and reset end in the right state, on a phone made of one plain
 * object. The mocked modules write to it, and each test reads it once the queue has run dry.
 */
import { Platform } from 'react-native';
import { brightness } from './brightness';
import { inTurn } from './inTurn';

const mockPhone = { level: 0.3 as number | 'system', awake: false, refuses: false };

// Jest lifts these mocks above the imports; `mockPhone` is read inside the functions, thus not
// before it exists.
jest.mock('expo-brightness', () => ({
  getBrightnessAsync: async () => mockPhone.level,
  async setBrightnessAsync(level: number) {
    if (mockPhone.refuses) throw new Error('No window');
    mockPhone.level = level;
  },
  restoreSystemBrightnessAsync: async () => void (mockPhone.level = 'system'),
}));
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async () => void (mockPhone.awake = true),
  deactivateKeepAwake: async () => void (mockPhone.awake = false),
}));

/**
 * Joins the same queue as the calls under test, so it resolves after all their steps.
 */
const settled = () => new Promise(resolve => inTurn(() => resolve(mockPhone)));

it.each([
  ['ios', 0.3],
  ['android', 'system'],
] as const)('gives back what the phone had on %s, however quickly the calls follow', async (os, level) => {
  // The second raise already finds level 1 and must not take it for the phone's own 0.3.
  jest.replaceProperty(Platform, 'OS', os);
  brightness.raise();
  brightness.raise();
  expect(await settled()).toMatchObject({ level: 1, awake: true });
  brightness.reset();
  brightness.raise();
  brightness.reset();
  expect(await settled()).toMatchObject({ level, awake: false });
});

it('keeps the screen awake although the brightness is refused', async () => {
  mockPhone.refuses = true;
  brightness.raise();
  expect(await settled()).toMatchObject({ awake: true });
});

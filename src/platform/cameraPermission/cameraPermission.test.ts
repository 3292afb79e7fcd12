/*
 * Checks that a refusal and a failing request both come out as a plain no.
 */
import { cameraPermission } from './cameraPermission';

const mockAsk = jest.fn();
// The arrow looks `mockAsk` up at the call; the factory itself runs before that constant is set.
jest.mock('expo-camera', () => ({ Camera: { requestCameraPermissionsAsync: () => mockAsk() } }));

it.each([
  [true, () => Promise.resolve({ granted: true })],
  [false, () => Promise.resolve({ granted: false })],
  [false, () => Promise.reject(new Error('No camera'))],
])('answers %s', async (answer, ask) => {
  mockAsk.mockImplementation(ask);
  expect(await cameraPermission.request()).toBe(answer);
});

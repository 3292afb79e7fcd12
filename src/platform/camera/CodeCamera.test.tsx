/*
 * Draws the camera view with expo-camera replaced, then plays the native side by calling the props
 * it was given.
 */
import { render, screen } from '@testing-library/react-native';
import { CodeCamera } from './CodeCamera';

// A plain string as the component makes a host element, whose props can be read without a camera.
jest.mock('expo-camera', () => ({ CameraView: 'CameraView' }));

it('looks for codes of every kind on the back, and hands over their text', () => {
  const [onCode, onUnavailable] = [jest.fn(), jest.fn()];
  render(<CodeCamera torch onCode={onCode} onUnavailable={onUnavailable} />);
  const { props } = screen.UNSAFE_getByType('CameraView' as never);
  expect(props).toMatchObject({ facing: 'back', enableTorch: true });
  // Names a few kinds only, so others may be added freely.
  expect(props.barcodeScannerSettings.barcodeTypes).toEqual(
    expect.arrayContaining(['qr', 'code128', 'ean13']),
  );
  props.onBarcodeScanned({ type: 'qr', data: 'feldraven://seat' });
  props.onMountError({ message: 'No camera' });
  expect(onCode.mock.calls).toEqual([['feldraven://seat']]);
  expect(onUnavailable).toHaveBeenCalledTimes(1);
});

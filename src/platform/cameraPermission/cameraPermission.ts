/*
 * Asks through expo-camera and turns a rejected request into false.
 */
import { Camera } from 'expo-camera';
import type { CameraPermission } from './contract';

export const cameraPermission: CameraPermission = {
  request: () =>
    Camera.requestCameraPermissionsAsync().then(
      ({ granted }) => granted,
      () => false,
    ),
};

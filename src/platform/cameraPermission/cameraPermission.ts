import { PermissionsAndroid, Platform } from 'react-native';
import type { CameraPermission } from './contract';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

export const cameraPermission: CameraPermission = {
  request: async () =>
    Platform.OS !== 'android' || (await PermissionsAndroid.request(PERMISSIONS.CAMERA)) === RESULTS.GRANTED,
};

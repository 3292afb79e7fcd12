import type { CameraPermission } from './contract';

/** A browser asks only when the camera is opened. */
export const cameraPermission: CameraPermission = {
  async request() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      stream.getTracks().forEach(track => track.stop());
      return true;
    } catch {
      return false;
    }
  },
};

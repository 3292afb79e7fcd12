import type { CameraPermission } from './contract';

export const cameraPermission: CameraPermission = { request: async () => true };

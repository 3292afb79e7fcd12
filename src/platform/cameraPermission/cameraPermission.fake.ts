/*
 * Answers the request with whatever `granted` holds at that moment.
 */
import type { CameraPermission } from './contract';

/** What the guest answers. */
export const fakeCameraPermission = { granted: true };

export const cameraPermission: CameraPermission = { request: async () => fakeCameraPermission.granted };

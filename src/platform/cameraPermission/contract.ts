export interface CameraPermission {
  /** Asks where the phone wants to be asked beforehand; elsewhere the camera asks when it is opened. */
  request(): Promise<boolean>;
}

export interface CameraPermission {
  /** Asks the guest, unless the answer is known. Never fails: without a camera the answer is no. */
  request(): Promise<boolean>;
}

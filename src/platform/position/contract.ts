export type Coordinates = { latitude: number; longitude: number };

/** Both are for the time that the app is in use. Only Android tells them apart. */
export type LocationPermission = 'fine' | 'coarse';

/** "denied" may still be asked for, also before the first question; "blocked" only the settings can change. */
export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Where the guest is. Only `requestPermission` ever asks the guest anything. */
export interface Position {
  /** Neither checking the permission nor asking for it ever fails. */
  checkPermission(permission: LocationPermission): Promise<PermissionResult>;
  requestPermission(permission: LocationPermission): Promise<PermissionResult>;
  /** Fails without the permission, and may take as long as the device likes. */
  getCurrent(): Promise<Coordinates>;
  /** Silent without the permission. Gives back the function that ends the watch. */
  watch(listener: (coordinates: Coordinates) => void): () => void;
}

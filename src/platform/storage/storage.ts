/*
 * Joins the device's store and the secret box into the app's storage.
 */
import { secretBox } from '../secretBox/secretBox';
import { createStorage } from './createStorage';
import { deviceStore } from './deviceStore';

export const storage = createStorage(deviceStore, secretBox);

import { getApp as getNativeApp } from '@react-native-firebase/app';
import { getApps, initializeApp } from 'firebase/app';

/** The database and Authentication run in the script, with the settings that the native side has read. */
export function firebaseApp() {
  const { apiKey, appId, projectId, databaseURL } = getNativeApp().options;
  return getApps()[0] ?? initializeApp({ apiKey, appId, projectId, databaseURL });
}

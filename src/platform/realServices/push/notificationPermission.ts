import * as Notifications from 'expo-notifications';
import { whenInFront } from '../../appState/whenInFront';
import type { PushPermission } from '../../pushService/contract';
import { standInMark } from '../../storage/createStorage';
import { deviceStore } from '../../storage/deviceStore';

/** The answer is the phone's, not the session's: this outlives a sign-out. */
const askedKey = `${standInMark}askedForNotifications`;

const wasAsked = async () => Boolean((await deviceStore.read([askedKey]))[0]?.[1]);

/** Android 13 says "denied" also before the first question, so the app has to remember having asked. */
export async function getPermission(): Promise<PushPermission> {
  const { granted, canAskAgain, ios } = await Notifications.getPermissionsAsync();
  if (granted) return ios?.allowsAlert === false ? 'denied' : 'granted';
  return canAskAgain && !(await wasAsked()) ? 'undecided' : 'denied';
}

async function ask(): Promise<PushPermission> {
  const known = await getPermission();
  if (known !== 'undecided') return known;
  // An app that a message has woken has no window to ask in, and the question would count as refused.
  await new Promise<void>(whenInFront);
  const { granted } = await Notifications.requestPermissionsAsync();
  await deviceStore.write([[askedKey, 'true']]);
  return granted ? 'granted' : 'denied';
}

let asking: Promise<PushPermission> | undefined;

/** Asks a guest who has not decided. Both layers do that at the start: they share one question. */
export const requestPermission = () => (asking ??= ask().finally(() => (asking = undefined)));

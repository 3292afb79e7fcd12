import { Platform } from 'react-native';
import { appState } from '../appState/appState';
import type { PushNotification, RemoteMessage } from './contract';

type Routed = { layer: 'newer' } | { layer: 'older'; notification: PushNotification };

/**
 * One message, one layer: given to both it would show twice. In front the newer layer (`onMessage`) gets all on iOS,
 * and elsewhere the one type that only it knows. The older (`onNotification`) gets the rest, in its own shape.
 */
export function routeMessage({ data }: RemoteMessage, inFront = appState.get() === 'active'): Routed {
  const tavlero = parse(data.tavlero);
  if (inFront && (Platform.OS === 'ios' || tavlero?.type === 'updateticketedcoupons'))
    return { layer: 'newer' };
  return {
    layer: 'older',
    notification: {
      id: tavlero?.pnId?.toString(),
      silent: data.silent ?? (inFront ? data.silentInForeground : data.silentInBackground) ?? 'false',
      sound: data.sound ?? null,
      data: tavlero && { tavlero },
    },
  };
}

function parse(text = ''): Record<string, unknown> | undefined {
  try {
    const payload = JSON.parse(text);
    return payload && typeof payload === 'object' ? payload : undefined;
  } catch {
    return undefined;
  }
}

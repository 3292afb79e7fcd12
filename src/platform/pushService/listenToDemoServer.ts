import type { RemoteMessage } from './contract';

/** Phones have no lasting connection to it: there the app asks for its messages from time to time. */
export function listenToDemoServer(_receive: (message: RemoteMessage) => void) {}

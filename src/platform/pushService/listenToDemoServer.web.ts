import { appFacts } from '../appFacts';
import { storage } from '../storage/storage';
import type { RemoteMessage } from './contract';

/** After a sign-out the app is a new device to the server, with a new token. */
const lookForToken = 1000;

const onThisMachine = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?\//;

/**
 * Hears the push messages of the demo server; where there is none it gives up. A build for guests looks for one only
 * where it is tried out, with its server on the same machine.
 */
export function listenToDemoServer(receive: (message: RemoteMessage) => void) {
  if (process.env.EXPO_PUBLIC_GALLERY !== '1' && !onThisMachine.test(appFacts.apiUrl())) return;
  let stream: EventSource | undefined;
  let client: string | null = null;

  const follow = async () => {
    const token = await storage.getItem('clientToken');
    if (token === client) return;
    client = token;
    stream?.close();
    stream = token ? open(token) : undefined;
  };

  const open = (token: string) => {
    const address = new URL(`/__test/push/stream?client=${encodeURIComponent(token)}`, appFacts.apiUrl());
    const opened = new EventSource(address);
    opened.onmessage = ({ data }) => receive(toMessage(data));
    opened.onerror = () => {
      if (opened.readyState === EventSource.CLOSED) clearInterval(timer);
      // `npm run dev` starts the server anew for other data, which cuts the page off from the bundler as well.
      else if (__DEV__) opened.onopen = () => location.reload();
    };
    return opened;
  };

  const look = () => void follow().catch(() => {});
  const timer = setInterval(look, lookForToken);
  look();
}

/** The messaging service carries texts only. */
function toMessage(event: string): RemoteMessage {
  const { data, silent, silentInForeground = false, silentInBackground = false } = JSON.parse(event);
  return {
    data: {
      tavlero: JSON.stringify(data.tavlero),
      silentInForeground: String(silentInForeground),
      silentInBackground: String(silentInBackground),
      ...(silent !== undefined && { silent: String(silent) }),
    },
  };
}

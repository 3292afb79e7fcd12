import { appFacts } from '../appFacts';
import { storage } from '../storage/storage';

/** After a sign-out the app is a new device to the server, with a new token. */
const lookForToken = 1000;

/** In builds for developers, hears the push messages of the demo server; where there is none it gives up. */
export function listenToDemoServer(receive: (payload: Record<string, unknown>) => void) {
  if (process.env.EXPO_PUBLIC_GALLERY !== '1') return;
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
    opened.onmessage = ({ data }) => receive(JSON.parse(data).data.tavlero);
    opened.onerror = () => {
      if (opened.readyState === EventSource.CLOSED) clearInterval(timer);
    };
    return opened;
  };

  const timer = setInterval(() => void follow().catch(() => {}), lookForToken);
}

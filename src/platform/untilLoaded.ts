import { logError } from './logError';
import { pause } from './pause';

const PAUSE = 2000;

/** Asks for a script again and again: in a browser that takes the network, which may be away for a while. */
export async function untilLoaded<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      logError('Part of the app', error);
      await pause(PAUSE);
    }
  }
}

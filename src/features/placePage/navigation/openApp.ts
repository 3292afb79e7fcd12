import { links } from '@/platform/links/links';
import { logError } from '@/platform/logError';

/** Opens another app by its address; where the phone lacks that app, a web page instead. */
export async function openApp(address: string, webPage: string) {
  try {
    await links.openApp(address).catch(() => links.open(webPage));
  } catch (error) {
    logError('Opening another app', error);
  }
}

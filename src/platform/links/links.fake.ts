import { isCode } from './address';
import type { Links } from './contract';

const listeners = new Set<(url: string) => void>();

export const fakeLinks = {
  /** Addresses that were opened, the latest last; dialling opens `tel:`. */
  opened: [] as string[],
  initialUrl: null as string | null,
  /** Answers whether the device can open an address. */
  canOpen: (_url: string) => true,
  arrive: (url: string) => listeners.forEach(listener => listener(url)),
};

export const links: Links = {
  async open(url) {
    if (isCode(url) || !fakeLinks.canOpen(url)) throw new Error(`Nothing opens ${url}`);
    fakeLinks.opened.push(url);
  },
  openApp: url => links.open(url),
  dial: phoneNumber => links.open(`tel:${phoneNumber.replace(/\s/g, '')}`),
  getInitialUrl: async () => fakeLinks.initialUrl,
  onUrl(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  openAppSettings: async () => void fakeLinks.opened.push('app-settings:'),
};

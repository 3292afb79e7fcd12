import { Linking, Platform } from 'react-native';
import { isCode } from './address';
import type { Links } from './contract';

const listeners = new Set<(url: string) => void>();
/**
 * The last link that came while no page was there to listen. On iOS it can open the first page of a script that a push
 * has started.
 */
let unheard: string | null = null;
let launchIsTold = false;

Linking.addEventListener('url', ({ url }) => {
  if (listeners.size === 0) unheard = url;
  listeners.forEach(listener => listener(url));
});

export const links: Links = {
  async open(url) {
    if (isCode(url)) throw new Error('The app opens no code');
    await Linking.openURL(url);
  },
  openApp: url => links.open(url),
  dial: phoneNumber => links.open(`tel:${phoneNumber.replace(/\s/g, '')}`),
  async getInitialUrl() {
    const url = unheard;
    unheard = null;
    // iOS names the script's first link for as long as that runs, also when it gets a new window.
    if (url || (launchIsTold && Platform.OS === 'ios')) return url;
    launchIsTold = true;
    return Linking.getInitialURL();
  },
  onUrl(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  openAppSettings: () => Linking.openSettings(),
};

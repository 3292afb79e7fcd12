import { Linking } from 'react-native';
import { isCode } from './address';
import type { Links } from './contract';

export const links: Links = {
  async open(url) {
    if (isCode(url)) throw new Error('The app opens no code');
    await Linking.openURL(url);
  },
  openApp: url => links.open(url),
  dial: phoneNumber => links.open(`tel:${phoneNumber.replace(/\s/g, '')}`),
  getInitialUrl: () => Linking.getInitialURL(),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openAppSettings: () => Linking.openSettings(),
};

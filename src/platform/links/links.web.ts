import Constants from 'expo-constants';
import { isCode, isWebAddress, schemeOf } from './address';
import type { Links } from './contract';

/**
 * `#event/<id>` in the page's address stands for the link `<scheme>://event/<id>`, and `#referrer/<code>` and
 * `#payment/returning/<id>` likewise. It leaves the address once it is read, or Back and a reload would bring it again.
 */
function takeLinkInAddress() {
  const { location, history } = window;
  const { hash, pathname, search } = location;
  if (!/^#(event|referrer|payment\/returning)\//.test(hash)) return null;
  history.replaceState(history.state, '', pathname + search);
  return `${Constants.expoConfig?.scheme}://${hash.slice(1)}`;
}

const listeners = new Set<(url: string) => void>();

/** A link can be taken only once, and everyone has to hear of it. */
function tellListeners() {
  const link = takeLinkInAddress();
  if (link) [...listeners].forEach(listener => listener(link));
}

export const links: Links = {
  async open(url) {
    if (isCode(url)) throw new Error('The app opens no code');
    if (isWebAddress(url)) window.open(url, '_blank', 'noopener');
    else window.location.assign(url);
  },
  async openApp(url) {
    // A browser doesn't say whether an app took the address; only these are sure to lead somewhere.
    const isSure = isWebAddress(url) || ['tel', 'mailto', 'sms'].includes(schemeOf(url) ?? '');
    if (!isSure) throw new Error('No app is known to open the address');
    await links.open(url);
  },
  dial: phoneNumber => links.open(`tel:${phoneNumber.replace(/\s/g, '')}`),
  getInitialUrl: async () => takeLinkInAddress(),
  onUrl(listener) {
    listeners.add(listener);
    window.addEventListener('hashchange', tellListeners);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) window.removeEventListener('hashchange', tellListeners);
    };
  },
  openAppSettings: async () => {},
};

import type { Connection, Connectivity } from './contract';

/** Only browsers on phones name the kind of connection. */
type NamedConnection = { connection?: { type?: string } };

function getConnection(): Connection {
  if (!navigator.onLine) return { isConnected: false, type: 'none' };
  const named = (navigator as NamedConnection).connection?.type;
  if (named === 'cellular') return { isConnected: true, type: 'cellular' };
  // Most browsers name no kind. Counting them as Wi-Fi lets the app start again by itself once it is online.
  return { isConnected: true, type: named === undefined || named === 'wifi' ? 'wifi' : 'unknown' };
}

export const connectivity: Connectivity = {
  get: async () => getConnection(),
  onChange(listener) {
    const report = () => listener(getConnection());
    const first = setTimeout(report);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    return () => {
      clearTimeout(first);
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};

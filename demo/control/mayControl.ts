import type { Exchange } from '../wire/exchange';

const localHost = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i;

/**
 * Only tests and the server's own pages steer it. A page of another site names its origin, or where it doesn't
 * (a picture, a script) the browser says whose request it is. A site whose name was pointed at this machine has that
 * name as the host.
 */
export function mayControl({ request: { headers }, origin: own }: Exchange) {
  const { host = '', origin = own, 'sec-fetch-site': site } = headers;
  return localHost.test(host) && origin === own && site !== 'cross-site' && site !== 'same-site';
}

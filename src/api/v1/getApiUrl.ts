import { getAppConfiguration } from '@/core/config/selectors';
import type { RootState } from '@/core/state/RootState';

const SCHEME_AND_HOST = /^([a-z][a-z\d+.-]*:)?\/\/[^/]*/i;

/** The server's address without its first "/user", which every operation's path brings along. */
export function getApiUrl(state: RootState) {
  const url = getAppConfiguration(state).app?.url;
  if (typeof url !== 'string') throw new Error('The configuration has no server address.');
  // A host may begin with "user" too.
  const host = SCHEME_AND_HOST.exec(url)?.[0] ?? '';
  return host + url.slice(host.length).replace('/user', '');
}

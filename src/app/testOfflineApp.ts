import type { StartData } from '@/api/records';
import { manageTokens, types } from '@/core/session/appActions';
import { startupOverrides } from './start/startupOverrides';
import { createAppStore } from './store/createAppStore';

const SERVER = 'https://server.test/user';

export const testGuest = {
  id: 'guest',
  email: null,
  discountAccount: [{ currencyCode: 'EUR', balance: 5, runningNumber: 12 }],
};

/** Lets everything run that waits for no timer. */
export const settle = () => jest.advanceTimersByTimeAsync(0);

/**
 * For tests on a fake clock: the whole store, with a server that only answers what `replies` holds ("GET /news"), or
 * else a 500. `sent` lists the requests.
 */
export function startOfflineApp(replies: Record<string, unknown> = {}) {
  startupOverrides({ SERVER_URL: SERVER });
  const sent: (RequestInit & { line: string })[] = [];
  global.fetch = async (url, options = {}) => {
    const line = `${options.method ?? 'GET'} ${String(url).replace(SERVER, '')}`;
    sent.push({ ...options, line });
    const reply = await (replies[line] ?? replies[line.replace(/\?.*/, '')]);
    return { status: reply === undefined ? 500 : 200, json: async () => reply ?? {} } as Response;
  };
  const store = createAppStore();

  return {
    store,
    replies,
    sent,
    /** The requests since the last look. */
    takeLines: () => sent.splice(0).map(({ line }) => line),
    async signIn(more: Partial<StartData> = {}) {
      store.dispatch(manageTokens('client', null));
      store.dispatch({ type: types.GET_START_DATA.SUCCESS, response: { user: testGuest, ...more } });
      await settle();
      sent.length = 0;
    },
  };
}

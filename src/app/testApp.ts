import type { StartData } from '@/api/records';
import { getStartData } from '@/core/session/appActions';
import type { AppStore } from '@/core/state/hooks';
import { startDemoServer, type ServerOptions } from '../../demo/server';
import { exchange, TestClient } from '../../demo/testClient';
import { startupOverrides } from './start/startupOverrides';

export { until } from '@/core/state/until';

/** For tests: a build of the app whose server is a demo server of its own. `world` steers that one. */
export async function startTestApp(options?: ServerOptions) {
  const server = await startDemoServer(options);
  startupOverrides({ SERVER_URL: `${server.url}/user` });
  global.fetch = (async (url: string, { method = 'GET', headers = {}, body }: RequestInit = {}) => {
    const { status, text, ...answer } = await exchange(
      method,
      url,
      headers as Record<string, string>,
      body as string,
    );
    return {
      status,
      ok: status < 300,
      headers: new Map(Object.entries(answer.headers)),
      text: async () => text,
      json: async () => JSON.parse(text),
    };
  }) as never;
  return { world: new TestClient(server.url), close: server.close };
}

/** Gives the start data, or fails as their request does. */
export const loadStartData = (store: AppStore) =>
  new Promise<StartData>((onSuccess, onFailure) => store.dispatch(getStartData({ onSuccess, onFailure })));

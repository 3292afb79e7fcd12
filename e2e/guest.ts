import { test as base, expect } from '@playwright/test';
import { startDemoServer } from '../demo/server';

type Control = <Answer = unknown>(method: string, path: string, body?: unknown) => Promise<Answer>;

/**
 * Every test file has a demo world of its own. `control` steers it (see the demo server's control calls), and
 * a test fails when the app sent something that the platform would not understand.
 */
export const test = base.extend<{ control: Control }, { demo: string }>({
  demo: [
    async ({}, use) => {
      const server = await startDemoServer({ port: 0, webRoot: process.env.WEB_ROOT ?? 'dist' });
      await use(server.url);
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ demo }, use) => use(demo),
  control: [
    async ({ demo }, use) => {
      const control: Control = async (method, path, body) => {
        const reply = await fetch(`${demo}/__test${path}`, {
          method,
          headers: { 'Content-Type': 'application/json' },
          body: body === undefined ? undefined : JSON.stringify(body),
        });
        if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status} ${await reply.text()}`);
        return reply.json();
      };
      await control('POST', '/reset', {});
      await use(control);
      expect(await control('GET', '/violations')).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
export type { Page } from '@playwright/test';

import { test as base, expect, type Page } from '@playwright/test';
import { startDemoServer } from '../../demo/server';
import type { TestBuild } from '../../src/app/developers/testBuild';
import { collectTexts, englishAmong } from './seenTexts';

type Control = <Answer = unknown>(method: string, path: string, body?: unknown) => Promise<Answer>;

/**
 * Every test file has a demo world of its own. `control` steers it (see the demo server's control calls). A test
 * fails when the app sent something that the platform would not understand, or said something in English.
 * `test.use({ build: { … } })` changes the build's settings; unless it says otherwise, the launch is quick and
 * notifications raise no banners.
 */
export const test = base.extend<{ control: Control; build: TestBuild }, { demo: string }>({
  build: [{}, { option: true }],
  demo: [
    async ({}, provide) => {
      const server = await startDemoServer({ port: 0, webRoot: process.env.WEB_ROOT ?? 'dist' });
      await provide(server.url);
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ demo }, provide) => provide(demo),
  control: [
    async ({ demo }, provide) => {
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
      await provide(control);
      expect(await control('GET', '/violations')).toEqual([]);
    },
    { auto: true },
  ],
  async page({ page, build }, provide) {
    await page.context().addInitScript(testBuild => void Object.assign(globalThis, { testBuild }), {
      quickLaunch: true,
      banners: false,
      ...build,
    });
    const seen = await collectTexts(page);
    waitAfterBack(page);
    await provide(page);
    expect(englishAmong(seen)).toEqual([]);
  },
});

/** The app needs a moment before it takes the next press of Back: less than a guest's finger, more than a test's. */
function waitAfterBack(page: Page) {
  const goBack = page.goBack.bind(page);
  page.goBack = async () => {
    const height = await page.evaluate(() => history.state?.backButtonHeight);
    const response = await goBack();
    await page.waitForFunction(was => [was, undefined].includes(history.state?.backButtonHeight), height);
    return response;
  };
}

/** The next new device belongs to the regular customer, who has something of everything. */
export const signIn = (control: Control) => control('POST', '/login', { email: 'vakio@esimerkki.test' });

export async function openHome(page: Page) {
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(4);
}

export { expect };
export type { Control, Page };

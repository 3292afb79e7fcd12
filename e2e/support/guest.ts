import { test as base, expect, type Page } from '@playwright/test';
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import type { Brand } from '../../brands/build/brandBuilds';
import { startDemoServer } from '../../demo/server';
import type { TestBuild } from '../../src/app/developers/testBuild';
import { collectTexts, englishAmong } from './seenTexts';

type Control = <Answer = unknown>(method: string, path: string, body?: unknown) => Promise<Answer>;

type Fixtures = {
  control: Control;
  build: TestBuild;
  guestsBuild: Brand | undefined;
  demo: string;
  seenTexts: Set<string>;
};

/**
 * Every test file has a demo world of its own. `control` steers it (see the demo server's control calls). A test
 * fails when the app sent something that the platform would not understand, or said something in English.
 * `test.use({ build: { … } })` changes the build's settings; unless it says otherwise, the brand is `Zef`, the launch
 * is quick and notifications raise no banners. `test.use({ guestsBuild: 'Moravel' })` serves that brand's build for
 * guests, which takes no notice of `build`, `openPage` or `storeOf`.
 */
export const test = base.extend<Fixtures, { sharedDemo: string }>({
  build: [{}, { option: true }],
  guestsBuild: [undefined, { option: true }],
  sharedDemo: [
    async ({}, provide) => {
      const server = await startDemoServer({ port: 0, webRoot: process.env.WEB_ROOT ?? 'dist' });
      await provide(server.url);
      await server.close();
    },
    { scope: 'worker' },
  ],
  demo: [
    async ({ sharedDemo, guestsBuild }, provide) => {
      if (!guestsBuild) return provide(sharedDemo);
      // `npm test` has built it already; a test that is run by itself may have to.
      await promisify(execFile)(process.execPath, ['scripts/buildForGuests.mjs', guestsBuild]);
      const server = await startDemoServer({ port: 0, webRoot: `.cache/guests/${guestsBuild}` });
      await provide(server.url);
      await server.close();
    },
    { timeout: 300_000 },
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
  seenTexts: ({}, provide) => provide(new Set()),
  async page({ page, build, seenTexts }, provide) {
    await page.context().addInitScript(testBuild => void Object.assign(globalThis, { testBuild }), {
      brand: 'Zef',
      quickLaunch: true,
      banners: false,
      ...build,
    });
    await collectTexts(page, seenTexts);
    waitAfterBack(page);
    await provide(page);
    if (!build.languagesStack) expect(englishAmong(seenTexts)).toEqual([]);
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

/** The regular customer opens the app. */
export async function comeHome(page: Page, control: Control) {
  await signIn(control);
  await openHome(page);
}

export { expect };
export type { Control, Page };

import { chromium, type Page } from '@playwright/test';
import { startDemoServer } from '../../demo/server';
import { findChromium } from '../../scripts/chromium';
import type { TestBuild } from '../../src/app/developers/testBuild';

export const appFolder = process.env.WEB_ROOT ?? 'dist';

/** A browser of a phone's size that has nothing in its cache, until `visit` is over. */
export type Phone = <Result>(visit: (page: Page) => Promise<Result>, build?: TestBuild) => Promise<Result>;

/** Serves a build, with a demo world of its own, for as long as `work` takes. */
export async function withPhone<Result>(work: (phone: Phone) => Promise<Result>, webRoot = appFolder) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const server = await startDemoServer({ webRoot });
  try {
    return await work(async (visit, build = { quickLaunch: true, banners: false }) => {
      const viewport = { width: 390, height: 844 };
      const page = await browser.newPage({ viewport, locale: 'fi-FI', baseURL: server.url });
      // tsx wraps inner functions in a helper of this name, also those that are sent to the page.
      await page.addInitScript(`__name = named => named; testBuild = ${JSON.stringify(build)};`);
      try {
        return await visit(page);
      } finally {
        await page.unrouteAll({ behavior: 'ignoreErrors' });
        await page.close();
      }
    });
  } finally {
    await browser.close();
    await server.close();
  }
}

export async function slowDown(page: Page, rate: number) {
  const client = await page.context().newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate });
}

/** The device will belong to the regular customer, who has something of everything. */
export const signIn = (page: Page) =>
  page.request.post('/__test/login', { data: { email: 'vakio@esimerkki.test' } });

/** On the page in front. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator(':is([role], button):not([inert] *)'));

/** Opens the match, and goes on from its page by these buttons. */
export async function walkFromMatch(page: Page, ...names: (string | RegExp)[]) {
  await page.goto('/#event/revontulet-korpit');
  for (const name of ['Selvä!', ...names]) await button(page, name).click();
}

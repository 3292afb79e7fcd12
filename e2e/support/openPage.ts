import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { OpenerArguments } from '../../src/core/navigation/routeTo';
import { expect, type Page } from './guest';
import { storeOf } from './storeOf';

async function focusedPage(page: Page) {
  // Another brand or language comes in a script of its own, and the store after it.
  await page.waitForFunction(() => 'appStore' in globalThis);
  return storeOf(page).read(state => state.routerReducer.get('route')?.title);
}

/** Waits until this page has the focus: its transition is over. */
export const expectRoute = (page: Page, title: RouteTitle) =>
  expect.poll(() => focusedPage(page)).toBe(title);

const leaveLaunch = (page: Page) =>
  expect.poll(async () => (await focusedPage(page)) ?? 'LoadingPage').not.toBe('LoadingPage');

/** Starts the app of any brand, and waits for its first page. */
export async function openApp(page: Page) {
  await page.goto('/');
  await leaveLaunch(page);
}

/**
 * Opens a page over the one in front, or over the start page where the app has not been started yet. The route
 * is made in the browser, so it has the functions of the table; the parameters have to be plain data.
 */
export async function openPage<Title extends RouteTitle>(
  page: Page,
  title: Title,
  ...params: OpenerArguments<Title>
) {
  if (page.url() === 'about:blank') await page.goto('/');
  await leaveLaunch(page);
  await page.evaluate(`globalThis.openPage(...${JSON.stringify([title, ...params])})`);
  await expectRoute(page, title);
}

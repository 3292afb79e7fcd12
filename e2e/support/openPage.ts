import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { OpenerArguments } from '../../src/core/navigation/routeTo';
import { expect, openHome, type Page } from './guest';
import { storeOf } from './storeOf';

const focusedPage = (page: Page) => storeOf(page).read(state => state.routerReducer.get('route')?.title);

/** Waits until this page has the focus: its transition is over. */
export const expectRoute = (page: Page, title: RouteTitle) =>
  expect.poll(() => focusedPage(page)).toBe(title);

/**
 * Opens a page over the one in front, or over the home page where the app has not been started yet. The route
 * is made in the browser, so it has the functions of the table; the parameters have to be plain data.
 */
export async function openPage<Title extends RouteTitle>(
  page: Page,
  title: Title,
  ...params: OpenerArguments<Title>
) {
  if (page.url() === 'about:blank') await openHome(page);
  await expect.poll(async () => (await focusedPage(page)) ?? 'LoadingPage').not.toBe('LoadingPage');
  await page.evaluate(`globalThis.openPage(...${JSON.stringify([title, ...params])})`);
  await expectRoute(page, title);
}

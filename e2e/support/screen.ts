import type { RouteTitle } from '../../src/core/navigation/_navPages';
import { expect, type Page } from './guest';
import { expectRoute } from './openPage';

/** A text is the whole name; a pattern may match a part of it. */
type Name = string | RegExp;

/** What a guest can reach: covered pages and the pages beside a pager's own are inert. */
export const inFront = (page: Page) => page.locator(':not([inert], [inert] *)');

export const buttons = (page: Page, name: Name) =>
  page.getByRole('button', { name, exact: true }).and(inFront(page));

/** Of several with this name, the last: alerts and windows are drawn after their page. */
export const button = (page: Page, name: Name) => buttons(page, name).last();

export const press = (page: Page, name: Name) => button(page, name).click();

export const heading = (page: Page, name: Name) => page.getByRole('heading', { name, exact: true });

/** Wherever these words can be seen, also within a longer text. */
export const text = (page: Page, words: Name) => page.getByText(words).filter({ visible: true });

export const said = (page: Page, words: Name) => expect(page.getByText(words).last()).toBeVisible();

export const toast = (page: Page, words: Name) => page.getByRole('status').filter({ hasText: words }).last();

export const answerAlert = (page: Page, title: Name, choice = 'OK') =>
  page.getByRole('alertdialog', { name: title }).getByRole('button', { name: choice }).click();

export const banner = (page: Page) => page.locator('[popover][role=status]').filter({ hasText: '×' });

export const tapBanner = (page: Page) => banner(page).getByRole('button').first().click();

export async function fromMenu(page: Page, entry: Name) {
  await press(page, 'Valikko');
  await press(page, entry);
}

export async function backTo(page: Page, title: RouteTitle) {
  await page.goBack();
  await expectRoute(page, title);
}

/** A hidden tab is the app's background. */
export const setHidden = (page: Page, hidden: boolean) =>
  page.evaluate(
    value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    hidden ? 'hidden' : 'visible',
  );

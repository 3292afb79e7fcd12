import AxeBuilder from '@axe-core/playwright';
import { fi, type TextSet } from '../../texts/fi';
import type { Page } from '../support';
import { codeAmong, englishAmong } from '../support/seenTexts';
import { brandColours } from './brandColours';
import { hasContent, reachableButton, tooWide } from './layoutFaults';

const WCAG_2_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

async function barriers(page: Page) {
  // The older mode opens no second tab, which would put the app in the background.
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .options({ runOnly: WCAG_2_AA, resultTypes: ['violations'] })
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ html, any }) => {
        const element = html.replace(/ (class|style|dir)="[^"]*"?/g, '').slice(0, 160);
        if (id !== 'color-contrast') return `${id}: ${element}`;
        const { fgColor, bgColor } = any[0]!.data;
        const isExcused = brandColours.some(({ text, on }) => text === fgColor && on === bgColor);
        return isExcused ? [] : `${id}: ${fgColor} on ${bgColor}, ${element}`;
      }),
  );
}

/**
 * The faults that stay. Blocks drop, slide and fade in after delays of their own, so a page that stands still may not
 * be finished: until it is, it can be empty, cross an edge or be faint.
 */
async function lastingFaults(page: Page, patience: number, isBlank: boolean) {
  const end = Date.now() + patience;
  for (;;) {
    const isEmpty = !(await page.evaluate(hasContent));
    const others = [
      ...(await page.evaluate(tooWide)).map(what => `is too wide: ${what}`),
      ...(await barriers(page)),
    ];
    const isSound = others.length === 0 && (isBlank || !isEmpty);
    if (isSound || Date.now() > end) return [...(isEmpty ? ['is empty'] : []), ...others];
  }
}

const findButton = async (page: Page, names: string[]) =>
  (await page.evaluateHandle(reachableButton, names)).asElement();

/** Presses the way out. It works if it is out of reach afterwards: under the drawer, or gone with its page. */
async function leave(page: Page, timeout: number, texts: TextSet) {
  const { backButton, closeButton, cancel, menuButton } = texts;
  const button = await findButton(page, [backButton, closeButton, cancel, menuButton]);
  if (!button) return false;
  const name = await button.evaluate(({ ariaLabel, textContent }) => ariaLabel ?? textContent);
  await button.click();
  const isGone = `button => (${reachableButton})(${JSON.stringify([name])}) !== button`;
  const check = await page.evaluateHandle(isGone);
  const works = await page
    .waitForFunction(([gone, pressed]) => (gone as (button: unknown) => boolean)(pressed), [check, button], {
      timeout,
    })
    .then(
      () => true,
      () => false,
    );
  if (works && name === menuButton) await page.getByRole('button', { name: closeButton }).click();
  return works;
}

/**
 * Begins to listen. The function that it gives lists the faults of the page in front, with all that was thrown or
 * said since its last call, and leaves the page.
 */
export function inspector(page: Page, seenTexts: Set<string>, { patience = 15_000, texts = fi } = {}) {
  const thrown: string[] = [];
  page.on('pageerror', error => thrown.push(error.message));
  page.on('console', message => {
    // The browser's own note of a refused request, which the app has to cope with.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
      thrown.push(message.text());
  });

  return async ({ isBlank = false } = {}) => {
    const typed = await page.evaluate(() =>
      [...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
    );
    const faults = [
      ...(await lastingFaults(page, patience, isBlank)),
      ...((await leave(page, patience, texts)) ? [] : ['has no way out']),
    ];
    const said = [...seenTexts, ...typed];
    seenTexts.clear();
    return [
      ...thrown.splice(0).map(message => `throws: ${message}`),
      ...[...new Set([...codeAmong(said), ...englishAmong(said, texts)])].map(text => `says: ${text}`),
      ...faults,
    ];
  };
}

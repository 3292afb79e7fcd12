/*
 * Times presses on three buttons, in a shop and in its cart, from the lifted finger to the drawn
 * change. For each press a timer is set up in the page, the mouse is pressed from outside, and the
 * timer's promise is then awaited. The cart is filled beforehand through the app's store, and the
 * processor is slowed only after that, so the preparation takes no longer than it must.
 */
import type { Locator, Page } from '@playwright/test';
import { median, type Benchmark, type Figure } from './Figure';
import { button, signIn, slowDown, walkFromMatch, withPhone } from './phone';
import { serveManyProducts } from './serveManyProducts';

const LINES = 50;
const PRESSES = 9;

/** Runs in the page: from the lifting of the finger to the end of the first frame in which the row has changed. */
function timeNextPress(row: Element) {
  const before = row.textContent;
  let lifted = 0;
  // Capturing on the window hears the event before the button's own handlers do. Its time stamp is
  // when it happened, so a delay before the handlers run is counted too.
  addEventListener('pointerup', event => (lifted = event.timeStamp), { capture: true, once: true });
  const time = new Promise<number>(resolve => {
    const observer = new MutationObserver(() => {
      // Changes that leave the text as it was, such as a replaced node, are not the awaited one.
      if (row.textContent === before) return;
      observer.disconnect();
      // The callback runs before the frame is drawn. The message posted from it is handled as a
      // task of its own, after that frame's work, and there the clock is read.
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => resolve(performance.now() - lifted);
        port2.postMessage(null);
      });
    });
    observer.observe(row, { characterData: true, childList: true, subtree: true });
  });
  // The promise is wrapped in an object because `evaluateHandle` would wait for a bare one, and
  // the press that settles it comes only afterwards.
  return { time };
}

async function timePresses(page: Page, name: string, target: Locator): Promise<Figure> {
  await target.evaluate(element => element.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(1000);
  await target.hover();
  // The button's parent is the row whose text has to change.
  const row = (await target.locator('..').elementHandle())!;
  const times: number[] = [];
  while (times.length < PRESSES) {
    // The timer has to listen before the finger is lifted.
    const press = await row.evaluateHandle(timeNextPress);
    await page.mouse.down();
    await page.waitForTimeout(80);
    await page.mouse.up();
    times.push(await press.evaluate(({ time }) => time));
    // Gives what the press has set off time to end before the next one is timed.
    await page.waitForTimeout(300);
  }
  return {
    what: `A press on ${name} until it is drawn, ${LINES} lines, slowed 4 times`,
    measured: median(times),
    limit: 100,
    unit: 'ms',
    details: `median of ${times.map(Math.round).join(' ')}`,
  };
}

async function fillCart(page: Page) {
  // Going through the store spares 50 presses in the page. The products are its first 50, all put
  // in under one shop.
  await page.evaluate(`{
    const { featureReducer } = appStore.getState();
    const shop = [...featureReducer.get('featureToProducts').values()].flat().find(({ id }) => id === 'grillikide');
    for (const product of featureReducer.get('products').take(${LINES}))
      appStore.dispatch({ type: 'ADD_TO_CART', product, shop });
  }`);
  // The cart's count shows that all the lines have been drawn.
  await page
    .getByRole('group', { name: 'Ostoskori' })
    .getByText(String(LINES), { exact: true })
    .last()
    .waitFor();
}

export const presses: Benchmark = () =>
  withPhone(phone =>
    phone(async page => {
      await signIn(page);
      await serveManyProducts(page, 300, ['grillikide', 'tiski1', 'tiski2']);
      await walkFromMatch(page, /Nouda tiskiltä/, /^Grilli Kide/);
      await fillCart(page);
      await slowDown(page, 4);
      const buy = await timePresses(page, 'buy', button(page, /^Lisää ostoskoriin/).nth(2));
      await button(page, 'Kassalle').click();
      // The 26th of 50 lines, so there are rows on both sides of the one that changes.
      const plus = await timePresses(page, 'plus', button(page, /^Lisää yksi/).nth(LINES / 2));
      const minus = await timePresses(page, 'minus', button(page, /^Poista yksi/).nth(LINES / 2));
      return [buy, plus, minus];
    }),
  );

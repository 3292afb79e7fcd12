import type { Page } from '@playwright/test';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { Benchmark } from './Figure';
import { signIn, withPhone } from './phone';

const EARLY = 5;
const ROUNDS = 50;

/** Runs in the page, where a press costs no search by Playwright: presses a button in front as soon as it is there. */
async function pressInFront(name: string) {
  const isMeant = (button: HTMLElement) =>
    (button.ariaLabel ?? button.textContent ?? '').includes(name) &&
    !button.closest('[inert], [aria-hidden=true]');
  for (const end = Date.now() + 30_000; Date.now() < end; await new Promise(requestAnimationFrame)) {
    const button = [...document.querySelectorAll<HTMLElement>('[role=button]')].find(isMeant);
    if (button) return button.click();
  }
  throw new Error(`No button "${name}" came.`);
}

async function press(page: Page, name: string, leadsTo?: RouteTitle) {
  await page.evaluate(pressInFront, name);
  if (!leadsTo) return;
  await page.waitForFunction(`appStore.getState().routerReducer.get('route').title === '${leadsTo}'`);
}

async function walkRound(page: Page, isFirst: boolean) {
  await press(page, 'Revontulet – Korpit', 'MainPage');
  if (isFirst) await press(page, 'Selvä!');
  await press(page, 'Liput ja parkki', 'ProductsContainer');
  await press(page, 'Lisää ostoskoriin');
  await press(page, 'Kassalle', 'CartPage');
  await press(page, 'Poista yksi');
  await press(page, 'Takaisin', 'ProductsContainer');
  await press(page, 'Takaisin', 'MainPage');
  await press(page, 'Takaisin', 'ZefStartPage');
}

async function heapSize(page: Page) {
  const client = await page.context().newCDPSession(page);
  // What the last round has begun comes to its end.
  await page.waitForTimeout(1500);
  await client.send('HeapProfiler.collectGarbage');
  return (await client.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

export const heap: Benchmark = () =>
  withPhone(phone =>
    phone(async page => {
      await signIn(page);
      await page.goto('/');
      let early = 0;
      for (let round = 1; round <= ROUNDS; round++) {
        await walkRound(page, round === 1);
        if (round === EARLY) early = await heapSize(page);
      }
      const late = await heapSize(page);
      return [
        {
          what: `Script heap after ${ROUNDS} rounds of event, shop and cart, above that after ${EARLY}`,
          measured: (late / early - 1) * 100,
          limit: 10,
          unit: '%',
          details: `${late.toFixed(1)} MB beside ${early.toFixed(1)} MB`,
        },
      ];
    }),
  );

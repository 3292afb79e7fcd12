import type { Page } from '@playwright/test';
import type { DeveloperGlobals } from '../../src/app/developers/developerTools';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { Benchmark } from './Figure';
import { signIn, withPhone } from './phone';

const EARLY = 5;
const ROUNDS = 50;

/** A button's name, and the page that it leads to. */
type Step = [name: string, leadsTo?: RouteTitle];

const toEvent: Step = ['Revontulet – Korpit', 'MainPage'];
const onAndBack: Step[] = [
  ['Liput ja parkki', 'ProductsContainer'],
  ['Lisää ostoskoriin'],
  ['Kassalle', 'CartPage'],
  ['Poista yksi'],
  ['Takaisin', 'ProductsContainer'],
  ['Takaisin', 'MainPage'],
  ['Takaisin', 'ZefStartPage'],
];
const rounds = (count: number) => Array.from({ length: count }, () => [toEvent, ...onAndBack]).flat();

/** Runs in the page: what Playwright sends there for each press of its own would stay in the heap. */
async function walk(steps: Step[]) {
  async function until<Found>(what: string, find: () => Found | undefined | false) {
    for (const end = Date.now() + 30_000; Date.now() < end; await new Promise(requestAnimationFrame)) {
      const found = find();
      if (found) return found;
    }
    throw new Error(`"${what}" did not come.`);
  }
  const inFront = '[role=button]:not([inert] *, [aria-hidden=true] *)';
  const focused = () => {
    const { appStore } = globalThis as Partial<DeveloperGlobals>;
    return appStore?.getState().routerReducer.get('route')?.title;
  };
  for (const [name, leadsTo] of steps) {
    const isMeant = (button: Element) => (button.ariaLabel ?? button.textContent).includes(name);
    (await until(name, () => [...document.querySelectorAll<HTMLElement>(inFront)].find(isMeant))).click();
    if (leadsTo) await until(leadsTo, () => focused() === leadsTo);
  }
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
      await page.evaluate(walk, [toEvent, ['Selvä!'] satisfies Step, ...onAndBack, ...rounds(EARLY - 1)]);
      const early = await heapSize(page);
      await page.evaluate(walk, rounds(ROUNDS - EARLY));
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

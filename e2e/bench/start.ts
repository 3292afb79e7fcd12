import type { Page } from '@playwright/test';
import { launchTimes } from '../../src/app/start/launchTimes';
import { appName } from '../../texts/brand';
import { median, type Benchmark, type Figure } from './Figure';
import { signIn, slowDown, withPhone, type Phone } from './phone';

const LOADS = 11;
const WAITS = 2 * launchTimes.pause + 3 * launchTimes.move;

const floorFolder = process.env.FLOOR_ROOT ?? '.cache/floor';
const FLOOR = '[data-testid=sign]';
/** The launch page's logo: the picture that `index.html` brings doesn't count. */
const LOGO = `[aria-label="${appName}"]`;
const FIRST_PAGE = `#root ${LOGO}`;
/** Its first highlight. The page is there unseen while the launch page still is. */
const HOME_PAGE = `#root:has([role=tab]):not(:has(${LOGO})) [role=heading] + [role=button]`;

/** Runs in the page: notes when the first frame with each of these has been made. */
function noteWhenDrawn(selectors: string[]) {
  const drawn: number[] = [];
  const awaited = [...selectors];
  const observer = new MutationObserver(() => {
    if (!document.querySelector(awaited[0]!)) return;
    awaited.shift();
    if (!awaited.length) observer.disconnect();
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => {
        if (drawn.push(performance.now()) === selectors.length)
          console.info(`drawn ${JSON.stringify(drawn)}`);
      };
      port2.postMessage(null);
    });
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** Milliseconds from asking for the page to each selector's frame. Nothing polls the page meanwhile. */
async function load(page: Page, slowed: number, ...selectors: string[]): Promise<number[]> {
  await signIn(page);
  await slowDown(page, slowed);
  await page.addInitScript(noteWhenDrawn, selectors);
  const [report] = await Promise.all([
    page.waitForEvent('console', { predicate: line => line.text().startsWith('drawn '), timeout: 120_000 }),
    page.goto('/', { waitUntil: 'commit' }),
  ]);
  return JSON.parse(report.text().slice('drawn '.length));
}

/** Takes turns, so that other work on the machine slows both alike. */
async function compare(floor: Phone, app: Phone, slowed: number, ...selectors: string[]) {
  const loads = { floor: [] as number[], app: [] as number[][] };
  while (loads.app.length < LOADS) {
    loads.floor.push(...(await floor(page => load(page, slowed, FLOOR))));
    loads.app.push(await app(page => load(page, slowed, ...selectors), {}));
  }
  return [median(loads.floor), ...selectors.map((_, at) => median(loads.app.map(times => times[at]!)))];
}

const beside = (what: string, time: number, floor: number, limit: number): Figure => ({
  what,
  measured: time / floor,
  limit,
  unit: 'times',
  details: `${Math.round(time)} ms beside ${Math.round(floor)} ms, medians of ${LOADS} cold loads`,
});

/** The start beside that of `floor/`, which cancels out how fast the machine is. */
export const start: Benchmark = () =>
  withPhone(app =>
    withPhone(async floor => {
      // The servers compress each file when it is first asked for.
      await floor(page => load(page, 1, FLOOR));
      await app(page => load(page, 1, FIRST_PAGE, HOME_PAGE));

      const [quickFloor, quickFirst] = await compare(floor, app, 1, FIRST_PAGE);
      const [slowFloor, first, home] = await compare(floor, app, 4, FIRST_PAGE, HOME_PAGE);
      return [
        beside('First drawn page beside the floor', quickFirst!, quickFloor!, 1.1),
        beside('First drawn page beside the floor, slowed 4 times', first!, slowFloor!, 1.1),
        beside(`Home page less ${WAITS / 1000} s of waits, slowed 4 times`, home! - WAITS, slowFloor!, 1.5),
      ];
    }, floorFolder),
  );

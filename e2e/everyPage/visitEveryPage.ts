import type { Brand } from '../../brands/build/brandBuilds';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import { expect, expectRoute, openApp, storeOf, test, type Page } from '../support';
import { withCamera } from '../support/cameraFilm';
import { openings, type Opening } from './openings';
import { inTurn, MATCH, NO_GREETING, type Stage } from './steps';

export type Visit = Opening & { title: RouteTitle; name: string };

/** Starting the app takes longer than opening a page, so pages share a start. */
const PAGES_PER_START = 12;

const visits = (Object.keys(openings) as RouteTitle[])
  .flatMap(title =>
    [openings[title]].flat().map((opening): Visit => ({
      ...opening,
      title,
      name: opening.view ? `${title}-${opening.view}` : title,
    })),
  )
  .filter(({ name }) => new RegExp(process.env.PAGES ?? '').test(name));

async function prepare({ control }: Stage, account: string | null = 'vakio@esimerkki.test') {
  if (account) await control('POST', '/login', { email: account });
  // Its greeting would lie over the page on the first visit only.
  await control('PATCH', `/events/${MATCH}`, NO_GREETING);
}

/** A pager's pages to the left and right keep theirs until they are turned to. */
const loadersInSight = () =>
  [...document.querySelectorAll('[role=progressbar]')].filter(loader => {
    const { left, right, top } = loader.getBoundingClientRect();
    return (
      loader.checkVisibility({ opacityProperty: true }) && right > 0 && left < innerWidth && top < innerHeight
    );
  }).length;

/** Waits until nothing loads, and neither the page nor its place has changed for a moment. */
async function settle(page: Page, { title }: Visit) {
  if (title !== 'LoadingPage') await expect.poll(() => page.evaluate(loadersInSight)).toBe(0);
  await page.evaluate(async () => {
    const looks = () =>
      document.body.innerHTML +
      [...document.images].map(image => image.complete) +
      [...document.querySelectorAll('div')].map(box => box.scrollLeft) +
      document.fonts.status;
    // Some pages never stop moving.
    for (let round = 0, before = ''; round < 10 && before !== looks(); round++) {
      before = looks();
      await new Promise(done => setTimeout(done, 200));
    }
  });
}

/** Declares the tests that open every page, or those that `PAGES` matches, and hands each to `look` once it stands. */
export function visitEveryPage(brand: Brand, look: (page: Page, visit: Visit) => Promise<void>) {
  test.use({ ...withCamera, actionTimeout: 15_000 });

  const call = (stage: Stage, visit: Visit) =>
    test.step(visit.name, async () => {
      await inTurn(...visit.steps)(stage);
      await expectRoute(stage.page, visit.leadsTo ?? visit.title);
      await settle(stage.page, visit);
      await look(stage.page, visit);
    });

  for (const visit of visits.filter(({ alone }) => alone)) {
    test.describe(() => {
      test.use({ build: { brand, ...visit.alone?.build } });
      test(visit.name, async ({ page, control }) => {
        await prepare({ page, control }, visit.alone?.account);
        await call({ page, control }, visit);
      });
    });
  }

  const together = visits.filter(({ alone }) => !alone);
  for (let first = 0; first < together.length; first += PAGES_PER_START) {
    const shard = together.slice(first, first + PAGES_PER_START);
    test.describe(() => {
      test.use({ build: { brand } });
      test(`${shard[0]!.name} to ${shard.at(-1)!.name}`, async ({ page, control }) => {
        test.setTimeout(shard.length * 15_000 + 45_000);
        await prepare({ page, control });
        await openApp(page);
        const store = storeOf(page);
        const home = (await store.read(state => state.routerReducer.get('route')))!;
        for (const visit of shard) {
          await call({ page, control }, visit);
          // By the title alone, the old start page couldn't be told from the new one.
          const route = { ...home, pageProps: { after: visit.name } };
          await store.dispatch({ type: 'RESET_TO', route }, { type: 'CLEAR_CART' });
          await expect
            .poll(() => store.read(state => state.routerReducer.get('route')?.pageProps))
            .toEqual(route.pageProps);
        }
      });
    });
  }
}

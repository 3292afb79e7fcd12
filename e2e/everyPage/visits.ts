import type { RouteTitle } from '../../src/core/navigation/_navPages';
import { openings, type Opening } from './openings';
import { inTurn, MATCH, NO_GREETING, until, type Stage } from './steps';

export type Visit = Opening & { title: RouteTitle; name: string };

/** Every opening of the table, or those that `PAGES` matches. */
const visits = (Object.keys(openings) as RouteTitle[])
  .flatMap(title =>
    [openings[title]].flat().map((opening): Visit => ({
      ...opening,
      title,
      name: opening.view ? `${title}-${opening.view}` : title,
    })),
  )
  .filter(({ name }) => new RegExp(process.env.PAGES ?? '').test(name));

export const visitsAlone = visits.filter(({ alone }) => alone);
export const visitsTogether = visits.filter(({ alone }) => !alone);

export async function prepare({ control }: Stage, account: string | null = 'vakio@esimerkki.test') {
  if (account) await control('POST', '/login', { email: account });
  // Its greeting would lie over the page on the first visit only.
  await control('PATCH', `/events/${MATCH}`, NO_GREETING);
}

export async function openPageOf({ steps, title, leadsTo }: Visit, stage: Stage) {
  await inTurn(...steps)(stage);
  await stage.reach(leadsTo ?? title);
}

/** Starts the app and visits these pages, each from the start page. */
export async function visitInTurn(stage: Stage, visits: Visit[], call: (visit: Visit) => Promise<void>) {
  await stage.start();
  const { store } = stage;
  const home = (await store.read(state => state.routerReducer.get('route')))!;
  for (const visit of visits) {
    await call(visit);
    // By the title alone, the old start page couldn't be told from the new one.
    const after = visit.name;
    await store.dispatch(
      { type: 'RESET_TO', route: { ...home, pageProps: { after } } },
      { type: 'CLEAR_CART' },
    );
    await until(async () => {
      const props = await store.read(state => state.routerReducer.get('route')?.pageProps);
      return (props as { after?: string } | undefined)?.after === after;
    });
  }
}

import type { Brand } from '../../brands/build/brandBuilds';
import { expect, test, type Page } from '../support';
import { browserStage } from './browserStage';
import type { Stage } from './steps';
import { openPageOf, prepare, visitInTurn, visitsAlone, visitsTogether, type Visit } from './visits';
import type { Language } from './wordsIn';

/** Starting the app takes longer than opening a page, so pages share a start. */
const PAGES_PER_START = 12;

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

/**
 * Declares the tests that open every page, or those that `PAGES` matches, and hands each to `look` once it stands.
 * The test file has to use `withCamera`.
 */
export function visitEveryPage(
  { brand, language = 'fi' }: { brand: Brand; language?: Language },
  look: (page: Page, visit: Visit) => Promise<void>,
) {
  const build = language === 'fi' ? { brand } : { brand, languagesStack: [language] };

  const call = (page: Page, stage: Stage, visit: Visit) =>
    test.step(visit.name, async () => {
      await openPageOf(visit, stage);
      await settle(page, visit);
      await look(page, visit);
    });

  for (const visit of visitsAlone) {
    test.describe(() => {
      test.use({ build: { ...build, ...visit.alone?.build } });
      test(visit.name, async ({ page, control }) => {
        const stage = browserStage(page, control, language);
        await prepare(stage, visit.alone?.account);
        await call(page, stage, visit);
      });
    });
  }

  for (let first = 0; first < visitsTogether.length; first += PAGES_PER_START) {
    const shard = visitsTogether.slice(first, first + PAGES_PER_START);
    test.describe(() => {
      test.use({ build });
      test(`${shard[0]!.name} to ${shard.at(-1)!.name}`, async ({ page, control }) => {
        test.setTimeout(shard.length * 15_000 + 45_000);
        const stage = browserStage(page, control, language);
        await prepare(stage);
        await visitInTurn(stage, shard, visit => call(page, stage, visit));
      });
    });
  }
}

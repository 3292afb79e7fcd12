/*
 * Goes through the pages with `visitEveryPage`, once in Finnish and once in German, and compares
 * what `inspector` finds on each with what its opening declares. A new inspector listens from
 * before each test, and serves all pages that the test visits.
 */
import { expect, test } from '../support';
import { withCamera } from '../support/cameraFilm';
import { inspector } from './inspect';
import { visitEveryPage } from './visitEveryPage';
import { textSets } from './wordsIn';

test.use({ ...withCamera, actionTimeout: 15_000, viewport: { width: 360, height: 640 } });

for (const language of ['fi', 'de'] as const)
  test.describe(language, () => {
    test.use({ contextOptions: { reducedMotion: language === 'de' ? 'reduce' : 'no-preference' } });
    let inspect: ReturnType<typeof inspector>;
    test.beforeEach(({ page, seenTexts }) => {
      inspect = inspector(page, seenTexts, { texts: textSets[language] });
    });

    visitEveryPage({ brand: 'Zef', language }, async (_, { name, blank, deadEnd }) => {
      // `toEqual` minds the order, and `inspect` lists emptiness before the missing way out. A
      // declared fault that no longer occurs fails too.
      const meant = [...(blank ? ['is empty'] : []), ...(deadEnd ? ['has no way out'] : [])];
      expect.soft(await inspect({ isBlank: !!blank }), name).toEqual(meant);
    });
  });

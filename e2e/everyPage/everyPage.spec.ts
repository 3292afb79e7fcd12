import { expect, test } from '../support';
import { inspector } from './inspect';
import { visitEveryPage } from './visitEveryPage';

test.use({ viewport: { width: 360, height: 640 } });

let inspect: ReturnType<typeof inspector>;
test.beforeEach(({ page, seenTexts }) => void (inspect = inspector(page, seenTexts)));

visitEveryPage('Zef', async (_, { name, blank, deadEnd }) => {
  const meant = [...(blank ? ['is empty'] : []), ...(deadEnd ? ['has no way out'] : [])];
  expect.soft(await inspect({ isBlank: !!blank }), name).toEqual(meant);
});

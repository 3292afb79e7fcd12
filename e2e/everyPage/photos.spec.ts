import path from 'node:path';
import type { Brand } from '../../brands/build/brandBuilds';
import { test } from '../support';
import { withCamera } from '../support/cameraFilm';
import { visitEveryPage } from './visitEveryPage';
import type { Language } from './wordsIn';

const { PHOTOS: folder, BRAND: brand = 'Zef', SIZE: size = '390x844', TEXTS: language = 'fi' } = process.env;
const [width = 0, height = 0] = size.split('x').map(Number);

/** Scrolls the page in front on by nearly its height. False where there is no more. */
function scrollOn() {
  return [...document.querySelectorAll('div')].some(box => {
    const { left, right } = box.getBoundingClientRect();
    const isList = /auto|scroll/.test(getComputedStyle(box).overflowY) && box.clientHeight > innerHeight / 3;
    const isInFront = left < innerWidth / 2 && right > innerWidth / 2;
    if (!isList || !isInFront || box.scrollHeight - box.clientHeight - box.scrollTop < 20) return false;
    box.scrollTop += box.clientHeight * 0.85;
    return true;
  });
}

// No test: pictures to look at, taken only where a folder is named. A long page gets up to three.
if (folder) {
  test.use({ ...withCamera, actionTimeout: 15_000, viewport: { width, height }, trace: 'off' });
  visitEveryPage({ brand: brand as Brand, language: language as Language }, async (page, { name }) => {
    const shoot = (suffix: string) => page.screenshot({ path: path.join(folder, `${name}${suffix}.png`) });
    await shoot('');
    for (let part = 2; part <= 3 && (await page.evaluate(scrollOn)); part++) {
      await page.waitForTimeout(300);
      await shoot(`.${part}`);
    }
  });
}

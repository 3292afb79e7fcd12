/*
 * Runs against the guests' build of Moravel while the options ask for Tavlero and a menu without
 * its about entry. The page is checked for Moravel's tabs, the entry and a global scope without
 * the store, and then the emitted scripts are searched for strings that must not be in them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { de } from '../../texts/de';
import { en } from '../../texts/en';
import { expect, signIn, test } from '../support';

test.use({ guestsBuild: 'Moravel', build: { brand: 'Tavlero', enableDrawerAboutApp: false } });

test('a build for guests is its own brand, whatever a test asks, and holds no other', async ({
  page,
  control,
}) => {
  await signIn(control);
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveText(['Etusivu', 'Myyntipisteet']);
  await expect(page.getByText('Leimakortit')).toBeVisible();
  await page.getByRole('button', { name: 'Valikko' }).click();
  await expect(page.getByRole('button', { name: 'Tietoa palvelusta' })).toBeVisible();
  expect(await page.evaluate(() => 'appStore' in globalThis)).toBe(false);

  const folder = '.cache/guests/Moravel/_expo/static/js/web';
  const scripts = readdirSync(folder)
    .map(file => readFileSync(`${folder}/${file}`, 'utf8'))
    .join();
  // Comparing the strings that were found with an empty list makes a failure name them, which a
  // plain true or false would not.
  const strangers = [en.enableCameraText, de.enableCameraText, 'zef/images/stamp', '#04DCC9', 'testBuild'];
  expect(strangers.filter(text => scripts.includes(text))).toEqual([]);
});

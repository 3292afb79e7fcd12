/*
 * Checks that a built-in picture fills its box exactly, first as a highlight on the home page and
 * then in a venue's gallery. The home data is changed on its way to the page so that its single
 * highlight uses the picture, and the same measurement serves both places.
 */
import { expect, openHome, openPage, test, type Page } from '../support';

/** Of each built-in picture that shows, how much wider and higher it is than its box. */
const overhangs = (page: Page) =>
  page.locator('img[src*="/event1."]').evaluateAll(images =>
    images
      .map(image => image.parentElement!)
      .filter(picture => picture.offsetWidth > 200)
      .map(({ offsetWidth, offsetHeight, parentElement: box }) => [
        offsetWidth - box!.clientWidth,
        offsetHeight - box!.clientHeight,
      ]),
  );

test('a built-in picture takes the size of a highlight and of the gallery', async ({ page }) => {
  const imageUrl = 'file://event1';
  await page.route('**/user/initialdata*', async route => {
    const data = await (await route.fetch()).json();
    const news = { id: 'uutinen', title: 'Uutinen', imageUrl, publishTime: 0, fullText: '' };
    await route.fulfill({ json: { ...data, highlights: [{ type: 'news', target: news }] } });
  });
  // Expects one pair of zeros, not an empty list: a picture that is missing, or no wider than 200
  // pixels, fails as surely as one that overhangs.
  const fits = () => expect.poll(() => overhangs(page)).toEqual([[0, 0]]);
  await openHome(page);
  await fits();
  await openPage(page, 'ZefVenueGalleryPage', { gallery: [{ imageUrl }] });
  await fits();
});

/*
 * Checks that pages covered by others don't keep changing. A match, a shop and the member card are
 * opened before the cart is filled, then the whole document is watched for a second at a time,
 * once until it has settled and once right after a press.
 */
import {
  expect,
  fillCart,
  openMatch,
  openPage,
  press,
  productsLoaded,
  signIn,
  test,
  type Page,
} from '../support';

/** What changes its looks again and again within a second, though a page in front covers it. */
const movingUnseen = (page: Page) =>
  page.evaluate(async () => {
    const moves = new Map<Element, number>();
    const observer = new MutationObserver(records => {
      // The set counts an element once per batch of records, so several attributes changed
      // together are one move.
      for (const element of new Set(records.map(({ target }) => target as Element)))
        if (!element.checkVisibility()) moves.set(element, (moves.get(element) ?? 0) + 1);
    });
    observer.observe(document.body, { attributes: true, subtree: true });
    await new Promise(done => setTimeout(done, 1000));
    observer.disconnect();
    // Up to three changes are let through as a single update; an animation makes far more within a
    // second.
    return [...moves].filter(([, times]) => times > 3).map(([element]) => element.outerHTML.slice(0, 200));
  });

test('nothing moves on the pages under the cart', async ({ page, control }) => {
  await signIn(control);
  await openMatch(page);
  await productsLoaded(page);
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Grilli Kide/);
  await press(page, /^GRILLI KIDE/);
  await openPage(page, 'MemberCardPage');
  // The card's drawing has to be there first, or there would be nothing that could move.
  await expect(page.locator('svg g[opacity]').first()).toBeVisible();
  await fillCart(page, 'tiski2', 'grillilautanen');

  // The match's last rows may still be sliding in.
  await expect.poll(() => movingUnseen(page)).toEqual([]);
  await press(page, 'Lisää yksi: Grillilautanen');
  // Here there is no second try: the press itself must set nothing going underneath.
  expect(await movingUnseen(page)).toEqual([]);
});

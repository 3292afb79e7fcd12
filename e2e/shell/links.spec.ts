/*
 * Opens the app through the part of the address behind the # sign and checks which page comes,
 * where Back leads and that a link is used up once followed. Links arrive in three ways: with the
 * first load, by a change of the hash while the app runs, and through the outer window on a
 * laptop, where the app sits in an iframe. The refusal tests change the platform's state through
 * control before the link is opened. Unknown links must end on the home page.
 */
import { expect, expectRoute, heading, openHome, openPage, requests, test, type Page } from '../support';

const onHomePage = (page: Page) => expect(heading(page, 'Ajankohtaista')).toBeInViewport();

test('a link opens its event, and back leads to the home page', async ({ page }) => {
  await page.goto('/#event/revontulet-hauet');
  await expect(heading(page, 'Revontulet – Hauet').first()).toBeInViewport();
  await page.goBack();
  await onHomePage(page);

  // Another one, while the app runs: an event that no list holds.
  await page.evaluate(() => (location.hash = 'event/salainen-saunakeikka'));
  await expect(heading(page, 'Salainen saunakeikka').first()).toBeInViewport();
  await page.getByRole('button', { name: 'Takaisin' }).last().click();
  await onHomePage(page);
});

test('a link that was copied on a laptop opens on a phone without the frame', async ({ page }) => {
  await page.goto('/phone.html#event/revontulet-hauet');
  await expect(heading(page, 'Revontulet – Hauet').first()).toBeInViewport();
});

test('a link is followed once: neither Back nor a reload brings it again', async ({ page, control }) => {
  // A change can overtake the answer: then the app repeats the question, with the same signature.
  const lookUps = async () =>
    new Set((await requests(control, '/findevent')).map(({ headers }) => headers['tavlero-hash']));
  await page.goto('/#event/salainen-saunakeikka');
  await expectRoute(page, 'MainPage');
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');
  // Only the hash differs from the open address, so the browser loads nothing and the running app
  // has to notice the change.
  await page.goto('/#event/revontulet-hauet');
  await expectRoute(page, 'MainPage');
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');
  await openPage(page, 'AboutTavleroPage');
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');
  // The reload starts the app afresh from the address as it now stands; a link left in it would
  // open its event instead of the home page.
  await page.reload();
  await onHomePage(page);
  expect((await lookUps()).size).toBe(1);
});

test('on a laptop the phone in the window takes what is entered behind its address', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  const phone = page.frameLocator('iframe');
  // Sets the hash of the outer window, not of the iframe. The outer page has to pass it on to the
  // phone.
  const enter = (hash: string) => page.evaluate(entered => void (location.hash = entered), hash);
  await expect(phone.getByRole('heading', { name: 'Ajankohtaista' })).toBeVisible();
  // The first link comes again at the end, with another in between, to show that an address used
  // before still works when it is entered anew.
  for (const [hash, name] of [
    ['event/revontulet-hauet', 'Revontulet – Hauet'],
    ['gallery/kit', 'Submit button'],
    ['event/revontulet-hauet', 'Revontulet – Hauet'],
  ] as const) {
    await enter(hash);
    await expect(phone.getByRole('heading', { name }).first()).toBeVisible();
  }
});

for (const [path, body, closed] of [
  ['/update', { on: true }, 'UpdateRequiredError'],
  ['/lock', { key: 'avain' }, 'UnlockAppPage'],
] as const) {
  test(`a link whose request is refused ends on ${closed}, which takes no other`, async ({
    page,
    control,
  }) => {
    await openHome(page);
    await expectRoute(page, 'ZefStartPage');
    await control('POST', path, body);
    // The app is already running when the platform starts to refuse, so it is the request for this
    // event that brings the closing page.
    await page.goto('/#event/salainen-saunakeikka');
    await expectRoute(page, closed);
    await page.goto('/#event/revontulet-hauet');
    // Waiting for the bare address first shows that the second link has been taken up. Without
    // that, the missing heading could merely mean that nothing had happened yet.
    await expect(page).toHaveURL('/');
    await expect(heading(page, 'Revontulet – Hauet')).toHaveCount(0);
    await expectRoute(page, closed);
  });
}

for (const [where, link] of [
  ['an event that is not there', 'event/tuntematon'],
  ['nothing in particular', 'event/'],
  ['a page that the app does not have', 'arvonta/7'],
]) {
  test(`a link to ${where} leads to the home page`, async ({ page }) => {
    await page.goto(`/#${link}`);
    await onHomePage(page);
  });
}

test.describe('at the pace that guests see', () => {
  test.use({ build: { quickLaunch: false } });

  test('a link that comes while the first page fades in opens its event', async ({ page }) => {
    // The init script runs before the page's own scripts, when there may be no body yet, so the
    // observer watches the document itself. It sets the hash as soon as the first tab is in the
    // tree, which is earlier than a test step from outside could reliably be.
    await page.addInitScript(() =>
      new MutationObserver((_, observer) => {
        if (!document.querySelector('[role=tab]')) return;
        // Stops before setting the hash, so later changes to the tree cannot set it a second time.
        observer.disconnect();
        location.hash = 'event/revontulet-hauet';
      }).observe(document, { subtree: true, childList: true }),
    );
    await page.goto('/');
    await expectRoute(page, 'MainPage');
    await expect(heading(page, 'Revontulet – Hauet').first()).toBeInViewport();
  });
});

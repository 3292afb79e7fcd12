/*
 * Checks that the app stays usable in hard conditions: storage that refuses, scripts that break
 * off, a phone on its side, a wish for less motion and two tabs at once. Conditions that concern
 * the start are set before the page opens, by an init script, a route or test.use. The tests with
 * two tabs open both in one browser context, so the tabs share cookies and storage.
 */
import {
  answerAlert,
  button,
  buttons,
  confirmOrder,
  expect,
  fillCart,
  fromMenu,
  openHome,
  openMatch,
  openPage,
  orderAndPay,
  press,
  requests,
  said,
  signIn,
  swipe,
  test,
  THANKS,
  type Page,
} from '../support';

/**
 * These functions run inside the page and are sent there as source text, so they can't use
 * anything from this module.
 */
const refusals: Record<string, () => void> = {
  'has no room left': () => {
    // Only writing fails here; what is stored can still be read.
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
    };
  },
  'blocks cookies': () => {
    const refuse = () => {
      throw new DOMException('Access is denied for this document', 'SecurityError');
    };
    // The getter throws as soon as localStorage is touched, before a method of it can be called,
    // so code that merely looks whether it exists is hit too.
    Object.defineProperty(window, 'localStorage', { get: refuse });
    // IndexedDB refuses as well, which leaves the app no other lasting store to turn to in its
    // place.
    IDBFactory.prototype.open = refuse;
  },
};

for (const [fault, refuse] of Object.entries(refusals)) {
  test(`a guest whose browser ${fault} orders and pays`, async ({ page, control }) => {
    // The init script runs before the page's own scripts, so the app never sees storage that
    // works.
    await page.addInitScript(refuse);
    await signIn(control);
    await openMatch(page);
    await fillCart(page, 'tiski2', 'grillilautanen');
    await orderAndPay(page);
    await said(page, THANKS);
  });
}

test.describe('when the connection breaks while the first scripts come', () => {
  const first = /\/web\/index-/;
  // With times at 1 only the first request breaks and the next gets through. Without it each
  // request breaks until the route is taken away.
  const breakOff = (page: Page, times?: number) =>
    page.route(first, route => route.abort('connectionreset'), { times });
  /** Once the page has loaded anew. */
  const seesHome = async (page: Page) => {
    // The goto before this has already waited for the first load, so the event seen here belongs
    // to the page's reload.
    await page.waitForEvent('load');
    await expect(page.getByRole('tab')).toHaveCount(4);
  };

  test('the app opens by itself a moment later', async ({ page }) => {
    await breakOff(page, 1);
    await page.goto('/');
    await seesHome(page);
  });

  test('the guest is told when it stays away, and can try again', async ({ page }) => {
    await breakOff(page);
    await page.goto('/');
    await expect(page.getByRole('alert')).toContainText('Tarkista yhteytesi');
    await page.unroute(first);
    await press(page, 'Yritä uudelleen');
    await seesHome(page);
  });

  test.describe('and the page has no words in the app’s language', () => {
    test.use({ build: { languagesStack: ['en'] } });

    test('the guest is told in English', async ({ page }) => {
      await breakOff(page);
      await page.route('/', async route => {
        const response = await route.fetch();
        // Only the language of the page is changed, from fi to sv; the rest passes as the server
        // sent it. The button must come in English all the same.
        const body = (await response.text()).replace('lang="fi"', 'lang="sv"');
        await route.fulfill({ response, body });
      });
      await page.goto('/');
      await expect(button(page, 'Try again')).toBeVisible();
    });
  });
});

test.describe('on a phone held sideways', () => {
  test.use({ viewport: { width: 844, height: 390 } });

  test('a guest scrolls to the order, and goes on with the phone upright', async ({ page, control }) => {
    await signIn(control);
    await openMatch(page);
    await fillCart(page, 'tiski2', 'grillilautanen');
    // One swipe of 200 pixels may not be enough on so low a screen, so swipe and check are
    // repeated together. The short timeout soon gives way to the next swipe, and a ratio of 1 asks
    // for the whole button.
    await expect(async () => {
      await swipe(page, { x: 422, y: 300 }, [0, -200]);
      await expect(button(page, /^Tilaa:/)).toBeInViewport({ ratio: 1, timeout: 500 });
    }).toPass();
    await orderAndPay(page);
    await page.setViewportSize({ width: 390, height: 844 });
    await said(page, THANKS);
    // The page must take the new width from the left edge on, rather than keep the 844 pixels it
    // had sideways.
    expect(await page.getByTestId('page').last().boundingBox()).toMatchObject({ x: 0, width: 390 });
  });
});

test('the map shows its place before its script has come', async ({ page }) => {
  // The map's script never arrives, so the address has to come from the app itself.
  await page.route(/\/leaflet-/, route => route.abort());
  await openMatch(page);
  await openPage(page, 'GoogleMapPage');
  await expect(button(page, /Jäätie 1/)).toBeInViewport();
});

test.describe('where the system asks for less motion', () => {
  test.use({ contextOptions: { reducedMotion: 'reduce' } });

  test('the rows of a list are in their places at once', async ({ page }) => {
    await openHome(page);
    // Not awaited yet: the two seconds of watching have to run while the tab is opened below.
    // Waiting here would end the watch before the list appears.
    const moves = page.evaluate(async () => {
      const times = new Map<Node, number>();
      // A row counts once per batch, so the number is how many times it was restyled and not how
      // many styles were set.
      const count = (changes: MutationRecord[]) =>
        new Set(changes.map(({ target }) => target)).forEach(row =>
          times.set(row, (times.get(row) ?? 0) + 1),
        );
      new MutationObserver(count).observe(document.body, { attributeFilter: ['style'], subtree: true });
      await new Promise(done => setTimeout(done, 2000));
      return Math.max(...times.values());
    });
    await page.getByRole('tab', { name: 'Tapahtumat' }).click();
    await expect(buttons(page, /^Suvi-illan konsertti/).first()).toBeInViewport();
    // A row may be restyled three times at most while it is put in place; one that slides in would
    // pass that within a few frames.
    expect(await moves).toBeLessThan(4);
  });
});

test.describe('in two tabs of a browser', () => {
  test('an order in one takes its cart from the other', async ({ page, context, control }) => {
    await signIn(control);
    const other = await context.newPage();
    for (const tab of [page, other]) await openMatch(tab);
    await fillCart(page, 'tiski2', 'grillilautanen');
    await openPage(other, 'CartPage');
    // The cart was filled in the first tab only, so this button shows that the other tab has its
    // contents too.
    await expect(button(other, /^Tilaa:/)).toBeVisible();
    await orderAndPay(page);
    await said(page, THANKS);
    await said(other, 'Ostoskorisi on tyhjä.');
  });

  test('an order whose answer is lost in one is found by the other, and paid for once', async ({
    page,
    context,
    control,
  }) => {
    await signIn(control);
    const other = await context.newPage();
    for (const tab of [page, other]) await openMatch(tab);
    await fillCart(page, 'tiski2', 'grillilautanen', 'grillilautanen');
    await openPage(other, 'CartPage');
    await expect(button(other, /^Tilaa:/)).toBeVisible();
    // The answer is dropped after the server has handled the order, so the order exists though the
    // tab doesn't hear of it. The look-up by tracking code then fails as well, which leaves this
    // tab unable to confirm anything.
    await control('POST', '/next', { path: '/orders/process', drop: 'after' });
    await control('POST', '/next', { path: '/orders/trackingcode/{code}', status: 503 });
    await orderAndPay(page);
    await said(page, 'Tilausta ei voitu vahvistaa');

    await confirmOrder(other);
    await said(other, THANKS);
    // The second tab must find the order that was made and not pay for a new one, so the server
    // knows a single transaction.
    expect(await control('GET', '/transactions')).toHaveLength(1);
  });

  test('a sign-out in one leaves nothing of the guest in the other', async ({ page, context, control }) => {
    await signIn(control);
    const other = await context.newPage();
    await openHome(page);
    await openPage(other, 'MemberCardPage');
    await fromMenu(page, 'Kirjaudu ulos');
    await answerAlert(page, 'Kirjaudutaanko ulos?', 'Kyllä');
    // Only the first tab was signed out by hand; the other has to follow without a step of its
    // own.
    for (const tab of [page, other]) await expect(button(tab, 'Aktivoi jäsenyytesi')).toBeInViewport();
    const starts = await requests(control, '/initialdata');
    // The two clients are the one from before the sign-out and the one after it. A third would
    // mean that the tabs had started separate sessions.
    expect(new Set(starts.map(({ client }) => client)).size).toBe(2);
  });
});

/*
 * Checks the drawer menu: which links it shows, where they lead, how touch, mouse and keys open
 * and close it, and what it does during a slow start. The close button, Sulje, tells whether the
 * drawer is open. The number in the link Tilaukseni counts the orders that are still open: none
 * for a new guest, two for the one that signIn brings.
 */
import {
  button,
  buttons,
  comeHome,
  expect,
  expectRoute,
  fromMenu,
  heading,
  holdNext,
  openHome,
  openPage,
  press,
  requests,
  signIn,
  swipe,
  test,
} from '../support';

test('a new guest sees the links that concern them, and signs in before giving feedback', async ({
  page,
}) => {
  await openHome(page);
  await press(page, 'Valikko');
  for (const name of [
    'Omat tiedot',
    'Jäsenkortti',
    'Edut',
    'Maksutavat',
    'Liput',
    'Tilaukseni (0)',
    'Tietoa palvelusta',
  ])
    await expect(button(page, name)).toBeInViewport();
  // These must be absent from the page altogether, not merely out of view.
  for (const name of ['Syötä koodi', 'Analytiikka', 'Kirjaudu ulos'])
    await expect(button(page, name)).toHaveCount(0);

  await press(page, 'Anna palautetta');
  const alert = page.getByRole('alertdialog', { name: 'Kirjautuminen vaaditaan' });
  await alert.getByRole('button', { name: 'Kyllä' }).click();
  await expect(heading(page, 'Kirjaudu sisään')).toBeInViewport();
});

test('each link opens one page with its title and the way back, also for two presses', async ({
  page,
  control,
}) => {
  await comeHome(page, control);
  // Each pair is the link's name and the title of its page, which differ for some. Edut is checked
  // apart below, since it selects a tab of the home page and opens no page of its own.
  for (const [name, title] of [
    ['Omat tiedot', 'Käyttäjätiedot'],
    ['Jäsenkortti', 'Jäsenkortti'],
    ['Maksutavat', 'Maksutavat'],
    ['Liput', 'Liput'],
    ['Tilaukseni (2)', 'Tilaukset'],
    ['Anna palautetta', 'Anna palautetta'],
    ['Tietoa palvelusta', 'Tietoa palvelusta'],
    ['Analytiikka', 'Analytiikka'],
    ['Syötä koodi', 'Syötä koodi'],
  ] as const) {
    await press(page, 'Valikko');
    // Had the second click opened another page, one press of Takaisin would uncover its twin and
    // the greeting would not come into view.
    await button(page, name).dblclick();
    // The app bar's: a page may repeat it.
    await expect(heading(page, title).first()).toBeInViewport();
    await press(page, 'Takaisin');
    await expect(heading(page, 'Moi Vilja')).toBeInViewport();
  }
  await fromMenu(page, 'Edut');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Edut');
});

test('a page’s app bar holds its action', async ({ page, control }) => {
  await comeHome(page, control);
  await fromMenu(page, 'Maksutavat');
  await expect(heading(page, 'Maksutavat')).toBeInViewport();
  // The list has a button of the same name.
  await buttons(page, 'Päivitä').and(page.locator(':not(.refresh-control)')).last().click();
  await expect(page.getByText('Maksutavat päivitetty')).toBeVisible();
});

test('after a sign-out the app starts anew with another session', async ({ page, control }) => {
  await comeHome(page, control);
  await fromMenu(page, 'Kirjaudu ulos');
  await page
    .getByRole('alertdialog', { name: 'Kirjaudutaanko ulos?' })
    .getByRole('button', { name: 'Kyllä' })
    .click();
  await expect(button(page, 'Aktivoi jäsenyytesi')).toBeInViewport();

  const starts = await requests(control, '/initialdata');
  // The app starts once before the sign-out and once after it, and each start must carry a client
  // of its own.
  expect(new Set(starts.map(({ client }) => client)).size).toBe(2);
});

test('keys stay in the open drawer, and Escape closes it', async ({ page }) => {
  await openHome(page);
  const menu = button(page, 'Valikko');
  // Opening by key puts the focus on the menu button first, the place it has to return to at the
  // end.
  await menu.press('Enter');
  await expect(button(page, 'Sulje')).toBeVisible();
  // The page behind has things to focus too, so landing on Sulje shows that Tab doesn't leave the
  // drawer.
  await page.keyboard.press('Tab');
  await expect(button(page, 'Sulje')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Sulje')).toBeHidden();
  // Focus goes back to the button that opened the drawer, so a guest on the keyboard can go on
  // from the same place.
  await expect(menu).toBeFocused();
});

test('an order that was handed over leaves the open orders within one poll', async ({ page, control }) => {
  await signIn(control);
  // The clock is replaced before the page loads, so that the app's timers are set on the one the
  // test can move.
  await page.clock.install();
  await openHome(page);
  await press(page, 'Valikko');
  await expect(button(page, 'Tilaukseni (2)')).toBeVisible();

  const orders = await control<{ id: string; statuses: { code: string }[] }[]>('GET', '/orders');
  // An order's first status is read as its present one, so this picks an order that still counts
  // in the menu.
  const open = orders.find(({ statuses }) => statuses[0]!.code !== 'completed')!;
  await control('POST', `/orders/${open.id}/status`, { code: 'completed' });
  // The jump fires each due timer at most once, so the number has to drop after a single poll, and
  // without half a minute of real waiting.
  await page.clock.fastForward(30_000);
  await expect(button(page, 'Tilaukseni (1)')).toBeVisible();
});

test('the menu opens during a slow start, which ends once the guest is back from a page', async ({
  page,
  control,
}) => {
  await signIn(control);
  const start = await holdNext(page, '**/initialdata*');
  // Requests for icon fonts are noted from before the page opens. The list must still be empty
  // once the start is held, which shows that the app asked for its data first.
  const fonts: string[] = [];
  page.on(
    'request',
    request => void (/(Icons|Awesome|Entypo)[^/]*\.ttf/.test(request.url()) && fonts.push(request.url())),
  );
  await page.goto('/');
  await expect.poll(start.isHeld).toBe(true);
  expect(fonts).toEqual([]);
  await swipe(page, { x: 5, y: 400 }, [150, 0]);
  await press(page, 'Sulje');
  await expect(button(page, 'Sulje')).toBeHidden();

  // The drawer is opened a second time, now to leave for a page while the start is still held.
  await swipe(page, { x: 5, y: 400 }, [150, 0]);
  await press(page, 'Liput');
  await expectRoute(page, 'TicketsPage');
  // The late answer has to fill the page the guest is on without taking them away from it, hence
  // the route is checked again after the tickets have come.
  await start.letGo();
  await expect(button(page, /Suvi-illan konsertti/)).toBeVisible();
  await expectRoute(page, 'TicketsPage');
  await page.goBack();
  // Back must lead to the home page and not to the loading page that the guest left from.
  await expectRoute(page, 'ZefStartPage');
  await expect(heading(page, 'Moi Vilja')).toBeInViewport();
});

test('a drag from the left edge opens the drawer, also over a web page', async ({ page, context }) => {
  // Playwright's own touchscreen only taps, so the drags go through the browser's debugging
  // protocol, which ties this test to Chromium.
  const browser = await context.newCDPSession(page);
  const finger = async (from: number) => {
    await browser.send('Input.dispatchTouchEvent', {
      type: 'touchStart',
      touchPoints: [{ x: from, y: 400 }],
    });
    // A drag from 5 passes 35 and 65 on its way to 125. With a single jump there would be no
    // movement to follow.
    for (const x of [from + 30, from + 60, from + 120])
      await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: 400 }] });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  const mouse = async (from: number) => {
    await page.mouse.move(from, 400);
    await page.mouse.down();
    // Four steps of 30 pixels cover the same 120 as the finger does.
    await page.mouse.move(from + 120, 400, { steps: 4 });
    await page.mouse.up();
  };
  for (const inner of ['ZefVenueGalleryPage', 'AboutTavleroPage'] as const) {
    if (inner === 'AboutTavleroPage') await openPage(page, inner);
    else await openPage(page, inner, { gallery: [{ imageUrl: 'file://event1' }] });
    for (const drag of [finger, mouse]) {
      // The same distance from further in must do nothing, so it is the start at the edge that
      // counts and not the length of the drag.
      await drag(100);
      await expect(button(page, 'Sulje')).toBeHidden();
      await drag(5);
      // The press proves that the drawer has opened, and closes it again for the next kind of
      // drag.
      await press(page, 'Sulje');
      await expect(button(page, 'Sulje')).toBeHidden();
    }
  }
});

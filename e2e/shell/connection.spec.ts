/*
 * Checks how the app starts and recovers when answers are slow, pictures or fonts stay away, or
 * the connection is gone. Trouble comes from two sides: control makes the demo server hold answers
 * or go down, while page.route and setOffline act in the browser. Each test then looks for what
 * the guest should see, without loading the page again.
 */
import {
  button,
  expect,
  expectRoute,
  fromMenu,
  heading,
  openHome,
  openMatch,
  press,
  productsLoaded,
  requests,
  signIn,
  test,
  text,
} from '../support';

const starts = '/initialdata';

test('pushes don’t hold up a slow start: it takes the first answer, and what is new follows', async ({
  page,
  control,
}) => {
  const guest = (await signIn(control)) as { id: string };
  // Two answers are held, the one for the start and the one for the update that the pushes cause,
  // so that each can be let go and looked at by itself.
  await control('POST', '/next', { path: starts, held: true, times: 2 });
  // The wait for the stream begins before the page opens, or an early response could be missed.
  await Promise.all([page.waitForResponse(/push\/stream/), page.goto('/')]);
  await expect.poll(() => requests(control, starts)).toHaveLength(1);
  // The first answer is already on hold when the name changes, so it still greets Vilja. Only the
  // second can know Venla.
  await control('PATCH', `/users/${guest.id}`, { firstName: 'Venla' });
  for (const pnId of ['a', 'b', 'c'])
    await control('POST', '/push', { payload: { type: 'updatecoupons', pnId } });
  await expect.poll(() => requests(control, '/pushnotifications/{id}/received')).toHaveLength(3);

  await control('POST', '/release', {});
  await expect(heading(page, 'Moi Vilja')).toBeInViewport();
  // Three pushes lead to one further request, not three.
  await expect.poll(() => requests(control, starts)).toHaveLength(2);
  await control('POST', '/release', {});
  await expect(heading(page, 'Moi Venla')).toBeInViewport();
});

test('a picture that never comes holds up no start', async ({ page, control }) => {
  await control('PATCH', '/preload/1', { url: '/img/never.png', mandatory: false });
  // A handler that does nothing leaves the request pending for good, which is a different case
  // from one that fails.
  await page.route('**/img/never.png', () => {});
  await openHome(page);
});

test('whoever leaves the error page by the menu finds everything once the signal is back', async ({
  page,
  control,
  context,
}) => {
  await signIn(control);
  await control('POST', '/down', { on: true });
  await page.goto('/');
  await expectRoute(page, 'NetworkError');
  await fromMenu(page, 'Edut');
  await expectRoute(page, 'ZefStartPage');
  await control('POST', '/down', { on: false });
  // The server's return gives the browser no sign. Going offline and back makes it send its online
  // event.
  await context.setOffline(true);
  await context.setOffline(false);

  await page.getByRole('tab', { name: 'Tapahtumat' }).click();
  await expect(text(page, 'Revontulet – Korpit').last()).toBeInViewport();
  await page.getByRole('tab', { name: 'Etusivu' }).click();
  await expect(heading(page, 'Moi Vilja')).toBeInViewport();
  await fromMenu(page, 'Tilaukseni (2)');
  await expectRoute(page, 'OrdersListPage');
});

test('pages that are opened without a signal get what they lack once it is back', async ({
  page,
  context,
}) => {
  await openMatch(page);
  // With the products loaded before the signal goes, the line-ups are what the page lacks.
  await productsLoaded(page);
  await context.setOffline(true);
  await press(page, /Kokoonpanot/);
  await expect(button(page, 'Yritä uudelleen')).toBeInViewport();
  await context.setOffline(false);
  await expect(text(page, /Otso\s+Lehtovirta/)).toBeInViewport();
});

test('icons that didn’t come are there as soon as they can be had', async ({ page }) => {
  await page.route(/icons\/Fonts/, route => route.abort());
  await openHome(page);
  await expectRoute(page, 'ZefStartPage');
  const menu = button(page, 'Valikko');
  await expect(menu).toHaveText('');
  // A failure after the page is up shows that the app is still trying. Only then is the way
  // cleared, so it is a later attempt that brings the icons.
  await page.waitForEvent('requestfailed');
  await page.unrouteAll();
  await expect(menu).toHaveText(/./);
});

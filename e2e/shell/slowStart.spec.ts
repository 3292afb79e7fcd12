/*
 * Starts the app under bad conditions: a slow answer, a picture that never loads, no connection at
 * all. The platform is told through control to hold, refuse or resume, and the greeting's first
 * name tells which answer the app is showing.
 */
import { fi } from '../../texts/fi';
import {
  expect,
  expectRoute,
  fromMenu,
  heading,
  openHome,
  openPage,
  press,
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
  const guest = await signIn(control) as { id: string };
  // Holds the next two start requests until each is released, so the test decides what happens in
  // between.
  await control('POST', '/next', { path: starts, held: true, times: 2 });
  // Waits for the push stream as well, since the pushes below need someone listening.
  await Promise.all([page.waitForResponse(/push\/stream/), page.goto('/')]);
  await expect.poll(() => requests(control, starts)).toHaveLength(1);
  await control('PATCH', `/users/${guest.id}`, { firstName: 'Venla' });
  for (const pnId of ['a', 'b', 'c']) await control('POST', '/push', { payload: { type: 'updatecoupons', pnId } });
  await expect.poll(() => requests(control, '/pushnotifications/{id}/received')).toHaveLength(3);

  await control('POST', '/release', {});
  await expect(heading(page, 'Moi Vilja')).toBeInViewport();
  // Three pushes came during the start, yet only one further request follows the first.
  await expect.poll(() => requests(control, starts)).toHaveLength(2);
  await control('POST', '/release', {});
  await expect(heading(page, 'Moi Venla')).toBeInViewport();
});

test('a picture that never comes holds up no start', async ({ page, control }) => {
  await control('PATCH', '/preload/1', { url: '/img/never.png', mandatory: false });
  // A handler that neither answers nor continues leaves the request open for good.
  await page.route('**/img/never.png', () => {});
  await openHome(page);
});

test('a guest who opens a page without a signal finds everything once it is back', async ({ page, control }) => {
  await signIn(control);
  await control('POST', '/down', { on: true });
  await page.goto('/');
  await expectRoute(page, 'NetworkError');
  await fromMenu(page, 'Edut');
  await control('POST', '/down', { on: false });
  await openPage(page, 'ZefStartPage');
  await expect(heading(page, 'Moi Vilja')).toBeInViewport();
});

/*
 * A guest signs out, first in vain and then with success, and the test checks that the device
 * forgets the payment card and that the app starts again as a new client.
 */
import { answerAlert, expect, requests, signIn, test } from '../support';

test('a guest who signs out starts anew, as somebody whom the platform does not know', async ({
  page,
  control,
}) => {
  const leave = async () => {
    await page.getByRole('button', { name: 'Kirjaudu ulos' }).click();
    await answerAlert(page, 'Kirjaudutaanko ulos?', 'Kyllä');
  };
  await signIn(control);
  await page.goto('/#event/revontulet-hauet');
  await expect(page.getByRole('heading', { name: 'Revontulet – Hauet' }).first()).toBeInViewport();
  await page.goBack();
  await page.getByRole('button', { name: 'Valikko' }).click();
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  // Finding the card number in storage first gives its absence after signing out a meaning.
  expect(await stored()).toContain('•••• 4242');
  await control('POST', '/next', { path: '/signout', status: 500 });
  await leave();
  await expect(page.getByText('Uloskirjautuminen epäonnistui')).toBeVisible();

  await leave();
  // Not the event: the link has launched the app once.
  await expect(page.getByRole('button', { name: 'Aktivoi jäsenyytesi' })).toBeInViewport();
  expect(await stored()).not.toMatch(/PAYMENT_METHOD|kortti-visa|•••• 4242/);
  const starts = await requests(control, '/initialdata');
  // The start data was asked for under two different `client` values, so the app did not keep its
  // old identity after signing out.
  expect(new Set(starts.map(({ client }) => client)).size).toBe(2);
});

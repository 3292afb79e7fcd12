import { expect, expectRoute, openApp, test } from './support';

test.use({ build: { brand: 'Generic' } });

test('the app starts on the events list', async ({ page }) => {
  await openApp(page);
  await expectRoute(page, 'EventsPage');
  await expect(page.getByRole('button', { name: 'Valikko' })).toBeVisible();
});

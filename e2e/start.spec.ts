import { expect, test } from './guest';

test('a new guest gets from the launch picture to the home page', async ({ page, control }) => {
  await page.goto('/');
  await expect(page.getByLabel('Feldraven')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(4);

  // One sent by a worker, one by a request action: the platform knows the signature of both.
  for (const path of ['/initialdata', '/orders']) {
    await expect.poll(() => control('GET', `/requests?path=${path}`)).toHaveLength(1);
  }
});

test('a closed platform opens with its key, which the device keeps', async ({ page, control }) => {
  await control('POST', '/lock', { key: 'avain' });
  await page.goto('/');
  await page.getByPlaceholder('Syötä avain').fill('avain');
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();
  await expect(page.getByRole('tab')).toHaveCount(4);

  // The platform forgets who has shown the key.
  await control('POST', '/lock', { key: 'avain' });
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(4);
});

import { expect, test } from './guest';

test('a new guest gets from the launch picture to the home page', async ({ page, control }) => {
  await page.goto('/');
  await expect(page.getByLabel('Feldraven')).toBeVisible();
  await expect(page.getByTestId('coming-ZefStartPage')).toBeVisible();

  const requests = await control<{ path: string; clientPath: string }[]>('GET', '/requests?path=/initialdata');
  expect(requests).toHaveLength(1);
});

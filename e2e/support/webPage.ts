import { expect, type Page } from './guest';

/** The web page in front, once its loader has left. A click in a frame doesn't wait for what covers the frame. */
export async function webPage(page: Page) {
  const frame = page.locator('iframe').filter({ visible: true });
  await expect(frame).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  return frame.contentFrame();
}

import { expect, type Page } from './guest';

/** The web page in front, once its loader has left. A click in a frame doesn't wait for what covers the frame. */
export async function webPage(page: Page) {
  const frame = page.locator('iframe').filter({ visible: true });
  await expect(frame).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  return frame.contentFrame();
}

/** Lets a web page speak, and waits until a message with this text has reached the app's own page. */
export async function letSpeak(page: Page, text: string, speak: () => Promise<unknown>) {
  const listening = await page.evaluateHandle(
    awaited => ({
      heard: new Promise<void>(resolve =>
        window.addEventListener('message', ({ data }) => JSON.stringify(data).includes(awaited) && resolve()),
      ),
    }),
    text,
  );
  await speak();
  await listening.evaluate(({ heard }) => heard);
}

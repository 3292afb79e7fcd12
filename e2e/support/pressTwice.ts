import type { Locator } from '@playwright/test';

/** Both presses come before the page is drawn again. */
export const pressTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => [element.click(), element.click()]);

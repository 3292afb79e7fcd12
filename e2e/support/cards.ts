import { swipe } from './finger';
import { expect, type Page } from './guest';

/** The flip card of the page in front, once it has appeared. */
export async function shownCard(page: Page) {
  const card = page.getByTestId('turntable').last();
  await expect(card).toHaveCSS('opacity', '1');
  return card;
}

/** Drags the mouse through these points, given from the middle of the card. */
export async function dragOverCard(page: Page, from: [number, number], ...points: [number, number][]) {
  const { x, y, width, height } = (await (await shownCard(page)).boundingBox())!;
  const moveTo = ([dx, dy]: [number, number]) =>
    page.mouse.move(x + width / 2 + dx, y + height / 2 + dy, { steps: 4 });
  await moveTo(from);
  await page.mouse.down();
  for (const point of points) await moveTo(point);
  await page.mouse.up();
}

/** Swipes with a finger, from a point that is given from the middle of the card. */
export async function swipeOverCard(page: Page, [dx, dy]: [number, number], by: [number, number]) {
  const { x, y, width, height } = (await (await shownCard(page)).boundingBox())!;
  await swipe(page, { x: x + width / 2 + dx, y: y + height / 2 + dy }, by);
}

/** What screen readers get of the card: the face that is up. */
export const cardSays = async (page: Page) => (await shownCard(page)).ariaSnapshot();

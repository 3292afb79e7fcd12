import type { Page } from './guest';

type Point = { x: number; y: number };

/** Swipes with a finger, from a point of the window so far to the right and down. */
export async function swipe(page: Page, from: Point, [right, down]: [number, number]) {
  const client = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  for (let step = 1; step <= 5; step++)
    await touch('touchMove', { x: from.x + (right * step) / 5, y: from.y + (down * step) / 5 });
  await touch('touchEnd');
}

/** Pulls with a finger, from the given height so far down. */
export const pullDown = (page: Page, from: number, distance: number) =>
  swipe(page, { x: 200, y: from }, [0, distance]);

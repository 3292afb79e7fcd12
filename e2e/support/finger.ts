import type { Page } from './guest';

/** Pulls with a finger, from the given height so far down. */
export async function pullDown(page: Page, from: number, distance: number) {
  const client = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] });
  await touch('touchStart', from);
  for (let step = 1; step <= 5; step++) await touch('touchMove', from + (distance * step) / 5);
  await touch('touchEnd');
}

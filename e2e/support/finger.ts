import type { Locator } from '@playwright/test';
import { DOUBLE_TAP } from '../../src/platform/secondTap/contract';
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

/**
 * Taps twice at one place, as a quick thumb does: in the middle of the target, or at `place`. However busy the machine is,
 * the browser sees 150 ms between the taps.
 */
export async function tapTwice(page: Page, target: Locator, place?: Point) {
  // It may still be sliding in.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const client = await page.context().newCDPSession(page);
  // The page may have just come, and would take the first for a second tap.
  await page.waitForTimeout(DOUBLE_TAP);
  const start = Date.now() / 1000;
  for (const timestamp of [start, start + 0.15]) {
    const touchPoints = [place ?? { x: x + width / 2, y: y + height / 2 }];
    await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
}

/** Puts a finger down, and returns how to lift it again. */
export async function putFinger(page: Page, point: Point) {
  const client = await page.context().newCDPSession(page);
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] });
  return () => client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

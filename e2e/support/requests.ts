import type { Route } from '@playwright/test';
import type { LoggedRequest } from '../../demo/state/Demo';
import type { Control, Page } from './guest';

/** What the server was asked at a path, which may have `{id}` in it. */
export const requests = (control: Control, path: string) =>
  control<LoggedRequest[]>('GET', `/requests?path=${path}`);

/** Keeps the next such request from the server until it is let go. */
export async function holdNext(page: Page, address: string) {
  const held: Route[] = [];
  await page.route(address, route => void held.push(route), { times: 1 });
  return { isHeld: () => held.length > 0, letGo: () => held[0]!.continue() };
}

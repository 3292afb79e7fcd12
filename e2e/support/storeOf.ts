import type { AppAction } from '../../src/core/state/Actions';
import type { RootState } from '../../src/core/state/RootState';
import type { Page } from './guest';

type AppStore = { getState: () => RootState; dispatch: (action: unknown) => void };

/** What no page shows yet. Developers' builds, which browser tests run against, hold their store open. */
export const storeOf = (page: Page) => ({
  read: <Value>(select: (state: RootState) => Value) =>
    page.evaluate(`(${select})(globalThis.appStore.getState())`) as Promise<Value>,
  // As `unknown[]`: Playwright's types would walk through every field of every action, which takes minutes.
  dispatch: (...actions: AppAction[]) =>
    page.evaluate<void, unknown[]>(
      all => all.forEach((globalThis as unknown as { appStore: AppStore }).appStore.dispatch),
      actions,
    ),
});

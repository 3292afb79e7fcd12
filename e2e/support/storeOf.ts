import type { RootState } from '../../src/core/state/RootState';
import type { AppAction } from '../../src/core/state/slice';
import type { Page } from './guest';

type AppStore = { getState: () => RootState; dispatch: (action: AppAction) => void };

/** What no page shows yet. Developers' builds, which browser tests run against, hold their store open. */
export const storeOf = (page: Page) => ({
  read: <Value>(select: (state: RootState) => Value) =>
    page.evaluate(`(${select})(globalThis.appStore.getState())`) as Promise<Value>,
  dispatch: (...actions: AppAction[]) =>
    page.evaluate(
      all =>
        (all as AppAction[]).forEach((globalThis as unknown as { appStore: AppStore }).appStore.dispatch),
      // Playwright's types would unfold every action there is, and the compiler run out of memory.
      actions as unknown,
    ),
});

import { _navPages, type RouteTitle } from '@/core/navigation/_navPages';
import { redirectToRoute } from '@/core/navigation/routerReducer';
import type { AppStore } from '@/core/state/hooks';
import { applyTestBuild, type TestBuild } from './testBuild';

/** What builds for developers share with browser tests and the browser's console, as global values. */
export type DeveloperGlobals = {
  /** Set by a test before the page loads. */
  testBuild?: TestBuild;
  appStore: AppStore;
  openPage: (title: RouteTitle, params?: object) => void;
};

export const readTestBuild = () => applyTestBuild((globalThis as Partial<DeveloperGlobals>).testBuild);

export function holdOpen(appStore: AppStore) {
  Object.assign(globalThis, {
    appStore,
    openPage: (title, params) =>
      void appStore.dispatch(redirectToRoute({ ..._navPages[title], ...params }, 'push')),
  } satisfies DeveloperGlobals);
}

import type { RouteTitle } from '@/core/navigation/_navPages';
import { redirectToRoute } from '@/core/navigation/routerReducer';
import { routeTo, type OpenerArguments } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { applyTestBuild, type TestBuild } from './testBuild';

/** What builds for developers share with browser tests and the browser's console, as global values. */
export type DeveloperGlobals = {
  /** Set by a test before the page loads. */
  testBuild?: TestBuild;
  appStore: AppStore;
  openPage: <Title extends RouteTitle>(title: Title, ...params: OpenerArguments<Title>) => void;
};

export const readTestBuild = () => applyTestBuild((globalThis as Partial<DeveloperGlobals>).testBuild);

export function holdOpen(appStore: AppStore) {
  Object.assign(globalThis, {
    appStore,
    openPage: (title, ...params) =>
      void appStore.dispatch(redirectToRoute(routeTo(title, ...params), 'push')),
  } satisfies DeveloperGlobals);
}

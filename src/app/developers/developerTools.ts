import type { RouteTitle } from '@/core/navigation/_navPages';
import { redirectToRoute } from '@/core/navigation/routerReducer';
import { routeTo, type OpenerArguments } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { loggedEvents } from '@/platform/analyticsServices/analyticsServices';
import { notificationTray } from '@/platform/pushService/notificationTray';
import type { RealtimeDatabase } from '@/platform/realtimeDatabase/contract';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import { applyTestBuild, type TestBuild } from './testBuild';

/** What builds for developers share with browser tests and the browser's console, as global values. */
export type DeveloperGlobals = {
  /** Set by a test before the page loads. */
  testBuild?: TestBuild;
  appStore: AppStore;
  /** What the device keeps of it is sealed, and can be read only through this. */
  realtimeDatabase: RealtimeDatabase;
  /** `list()` gives the notifications that are up, and `tap(id)` opens one. */
  notificationTray: typeof notificationTray;
  /** What the analytics services were told last. */
  loggedEvents: typeof loggedEvents;
  openPage: <Title extends RouteTitle>(title: Title, ...params: OpenerArguments<Title>) => void;
};

export const readTestBuild = () => applyTestBuild((globalThis as Partial<DeveloperGlobals>).testBuild);

export function holdOpen(appStore: AppStore) {
  Object.assign(globalThis, {
    appStore,
    realtimeDatabase,
    notificationTray,
    loggedEvents,
    openPage: (title, ...params) =>
      void appStore.dispatch(redirectToRoute(routeTo(title, ...params), 'push')),
  } satisfies DeveloperGlobals);
}

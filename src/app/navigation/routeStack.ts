import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { watched } from '@/platform/watched';

/** A page in the stack. The same route may stand there several times; the key tells the pages apart. */
export type StackEntry = { key: string; route: RouteRecord };

let made = 0;
const newEntry = (route: RouteRecord): StackEntry => ({ key: `page-${++made}`, route });

/** A page that is about to be opened. Browsers draw it ahead, unseen and without its effects. */
export const comingPage = watched<StackEntry | null>(null);
export const setComingPage = (route: RouteRecord | null) => comingPage.set(route && newEntry(route));

function entry(route: RouteRecord) {
  const coming = comingPage.get();
  return coming?.route === route ? coming : newEntry(route);
}

/** What each navigator call makes of the stack, bottom first. An entry that stays keeps its mounted page. */
export const stackOperations = {
  push: (stack: StackEntry[], route: RouteRecord) => [...stack, entry(route)],
  popN: (stack: StackEntry[], count: number) => stack.slice(0, Math.max(1, stack.length - count)),
  popToRoute(stack: StackEntry[], route: RouteRecord) {
    const same = stack.findLastIndex(other => other.route === route);
    const index = same >= 0 ? same : stack.findLastIndex(other => other.route.title === route.title);
    return index < 0 ? stack : stack.slice(0, index + 1);
  },
  replace: (stack: StackEntry[], route: RouteRecord) => [...stack.slice(0, -1), entry(route)],
  resetTo: (_: StackEntry[], route: RouteRecord) => [entry(route)],
  replacePreviousAndPop: (stack: StackEntry[], route: RouteRecord) => [...stack.slice(0, -2), entry(route)],
  immediatelyResetRouteStack: (stack: StackEntry[], routes: RouteRecord[]) =>
    routes.map(route => stack.find(held => held.route === route) ?? entry(route)),
};

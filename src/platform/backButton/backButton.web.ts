import { backHandlers } from './backHandlers';
import type { BackButton } from './contract';

const handlers = backHandlers();

/**
 * The app's pages aren't entries of the browser's history. One entry lies on top of the page's own: Back
 * steps down from it, the handlers are asked, and the app steps up again. Each entry of the app holds its
 * height, so that links within the page (`#event/…`), which add entries of their own, count as well.
 */
type Entry = { backButtonHeight?: number } | null;
const heightOf = (entry: Entry) => entry?.backButtonHeight;
let height = 0;
let watching = false;

function onHistoryMove({ state }: PopStateEvent) {
  const reached = heightOf(state as Entry);
  if (reached === undefined) {
    height += 1;
    history.replaceState({ backButtonHeight: height }, '');
  } else if (reached < height) {
    const steps = height - reached;
    if (handlers.press()) history.go(steps);
    else leave(reached, steps);
  } else {
    height = reached;
  }
}

function leave(reached: number, steps: number) {
  // Whoever comes back to the app doesn't press Back in it.
  height = 0;
  history.go(-reached - 1);
  // The guest may come back, or never leave with nothing before the app: then the upper entry is needed.
  const stepUp = () => history.go(steps);
  window.addEventListener('pointerdown', stepUp, { once: true, capture: true });
}

function watch() {
  watching = true;
  height = heightOf(history.state as Entry) ?? 0;
  if (height === 0) {
    // Only the upper entry keeps a link: in the lower one, every Back would follow it anew.
    const { href, pathname, search } = location;
    history.replaceState({ backButtonHeight: 0 }, '', pathname + search);
    history.pushState({ backButtonHeight: (height = 1) }, '', href);
  }
  window.addEventListener('popstate', onHistoryMove);
}

export const backButton: BackButton = {
  onPress(handler) {
    if (!watching) watch();
    return handlers.add(handler);
  },
};

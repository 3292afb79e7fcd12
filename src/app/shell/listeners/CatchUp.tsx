import { useRef } from 'react';
import { useInterval } from '@/core/helpers/time/useInterval';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { selectRoute } from '@/core/navigation/routerReducer';
import { isBehind } from '@/core/requests/isBehind';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { useBackOnline } from '@/platform/connectivity/useBackOnline';
import { useWatched } from '@/platform/watched';
import { catchUp } from '../../start/catchUp';

const PAUSE = 10_000;

/** From these the app starts as a whole. */
const startPages: RouteTitle[] = ['LoadingPage', 'NetworkError', 'UnlockAppPage', 'UpdateRequiredError'];

/** Asks for the start data again while the app is behind: at each new page, when it comes online, and now and then. */
export function CatchUp() {
  const store = useAppStore();
  const isAsking = useRef(false);

  const ask = async () => {
    const page = selectRoute(store.getState())?.title;
    if (!isBehind.get() || isAsking.current || !page || startPages.includes(page)) return;
    isAsking.current = true;
    isBehind.set(false);
    // The next try follows.
    await catchUp(store).catch(() => isBehind.set(true));
    isAsking.current = false;
  };

  useInterval(ask, PAUSE, useWatched(isBehind));
  useStoreChange(selectRoute, ask);
  useBackOnline(ask);
  return null;
}

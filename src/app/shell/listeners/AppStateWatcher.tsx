import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/appState/appState';
import type { AppStateName } from '@/platform/appState/contract';

/** Tells whether the guest has the app in front: at once, and at every change. */
export function AppStateWatcher({ setAppState }: { setAppState: (state: AppStateName) => void }) {
  const tell = useEffectEvent(setAppState);
  useEffect(() => {
    tell(appState.get());
    return appState.onChange(state => tell(state));
  }, []);
  return null;
}

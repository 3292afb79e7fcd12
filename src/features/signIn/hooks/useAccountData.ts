import { useEffect, useRef, useState } from 'react';
import type { StartData } from '@/api/records';
import { getStartData } from '@/core/session/appActions';
import { getStartDataRequest } from '@/core/session/selectors';
import { watchSession } from '@/core/session/sessionNumber';
import { useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { logError } from '@/platform/logError';
import { applyStartData } from '../state/applyStartData';

export type AccountDataStage = 'waiting' | 'loading' | 'failed' | 'applied';

/** The cards, tickets and orders of the account that the guest has just signed in to. */
export function useAccountData(signedIn: boolean) {
  const store = useAppStore();
  const [stage, setStage] = useState<AccountDataStage>('waiting');
  const applied = useRef(false);

  useRequestOutcome(getStartDataRequest, {
    onSuccess({ data }) {
      if (stage !== 'loading' || !data) return;
      try {
        applyStartData(store.dispatch, data);
      } catch (error) {
        logError('Start data', error);
        return setStage('failed');
      }
      applied.current = true;
      setStage('applied');
    },
    onFailure: () => stage === 'loading' && setStage('failed'),
  });

  useEffect(() => {
    if (stage === 'loading') store.dispatch(getStartData());
  }, [stage, store]);

  // A guest who doesn't wait for the welcome to end is signed in all the same.
  useEffect(() => {
    if (!signedIn) return;
    const sessionLasts = watchSession(store.getState);
    const onSuccess = (data: StartData) => applyStartData(store.dispatch, data);
    return () => {
      if (!applied.current && sessionLasts()) store.dispatch(getStartData({ onSuccess }));
    };
  }, [signedIn, store]);

  return { stage, load: () => setStage('loading') };
}

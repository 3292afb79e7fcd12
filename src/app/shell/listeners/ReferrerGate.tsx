import { useEffect, type ReactNode } from 'react';
import { getUserToken } from '@/core/session/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import type { RootState } from '@/core/state/RootState';
import { sendReferrerData } from '@/features/account/state/userActions';
import { installReferrer } from '@/platform/installReferrer/installReferrer';
import { logError } from '@/platform/logError';

/** What the store gives for an app that nobody recommended. */
const DEFAULT_REFERRER = 'DEFAULT_REFERRER';

const field = fieldsOf('userReducer');
const selectRequest = (state: RootState) =>
  statusOfFlags(
    field('referrerDataSent')(state),
    field('referrerDataSentSuccess')(state),
    field('referrerDataSentFailure')(state),
  );

/** Tells the server once who brought the guest here. */
export function ReferrerGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const guestKnown = Boolean(useAppSelector(getUserToken));

  useEffect(() => {
    if (!guestKnown) return;
    installReferrer
      .getReferrer()
      .then(referrer => referrer && referrer !== DEFAULT_REFERRER && dispatch(sendReferrerData(referrer)))
      .catch(error => logError('Install referrer', error));
  }, [guestKnown, dispatch]);

  useRequestOutcome(selectRequest, {
    onSuccess: () => installReferrer.deleteReferrer().catch(error => logError('Install referrer', error)),
  });
  return children;
}

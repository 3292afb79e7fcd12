import { useState } from 'react';
import { config } from '@/core/config/config';
import { useInterval } from '@/core/helpers/time/useInterval';
import { useAppDispatch } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { getUserProfile } from '@/features/account/state/profileActions';
import { selectEmailVerified } from '@/features/account/state/profileSelectors';
import { searchSignUpPn } from '../state/signUpActions';
import { selectVerifyingPnFound, selectVerifyPnSearchTime } from '../state/signUpSelectors';

/**
 * Once a mail has gone, asks the server again and again whether its link was opened, and then for the profile.
 * Only the profile says that the address is confirmed, whoever has fetched it.
 */
export function useVerificationPoll(onVerified: () => void) {
  const dispatch = useAppDispatch();
  const [poll, setPoll] = useState<{ from: number } | null>(null);

  useStoreChange(selectVerifyPnSearchTime, from => {
    if (!from) return;
    setPoll({ from });
    dispatch(searchSignUpPn(from));
  });
  useInterval(() => poll && dispatch(searchSignUpPn(poll.from)), config.searchVerifyPnInterval, poll);

  useStoreChange(selectVerifyingPnFound, found => found && dispatch(getUserProfile()));
  useStoreChange(selectEmailVerified, verified => {
    if (!verified) return;
    setPoll(null);
    onVerified();
  });
}

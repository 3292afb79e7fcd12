import { config } from '@/core/config/config';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('signUpReducer');

export const selectEmailText = field('emailText');
export const selectEmailTextValid = field('emailTextValid');
export const selectEmailVerifying = field('emailVerifying');
export const selectEmailSent = field('emailSent');
export const selectEmailReSent = field('emailReSent');
export const selectFailedReSends = field('failedReSends');
export const selectVerifyPnSearchTime = field('verifyPnSearchTime');
export const selectVerifyingPnFound = field('verifyingPnFound');

/** Where a brand shows no box to tick, the terms count as accepted. */
export const selectTermsAccepted = (state: RootState) =>
  !config.acceptTermsCheckbox || field('termsAccepted')(state);

export function selectVerifyEmailStatus(state: RootState) {
  const failed = field('emailVerifyingError')(state);
  return statusOfFlags(selectEmailVerifying(state), !failed && selectEmailSent(state) !== null, failed);
}

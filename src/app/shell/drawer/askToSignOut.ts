import type { Dispatch } from 'redux';
import { texts } from '@/core/texts/texts';
import { signOut } from '@/features/account/state/userActions';
import { FirebaseAuth } from '@/features/signIn/workers/FirebaseAuth';
import { logError } from '@/platform/logError';
import { toast } from '@/platform/toast/toast';
import { confirmOnce } from '@/ui/system/confirmOnce';

/** First from the service by which the guest signed in, then from the platform. */
async function leave(dispatch: Dispatch) {
  try {
    await FirebaseAuth.signOut();
  } catch (error) {
    logError('Sign-out', error);
    toast.show(texts.signOutRequestFail);
    return;
  }
  dispatch(signOut());
}

export function askToSignOut(dispatch: Dispatch) {
  confirmOnce(texts.signOutTitle, texts.signOutText, () => void leave(dispatch), {
    yes: texts.signOutBtnOk,
    no: texts.signOutBtnNo,
    cancelable: true,
  });
}

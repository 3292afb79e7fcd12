import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { validateEmail } from '@/core/helpers/validateEmail';
import type { AppStore } from '@/core/state/hooks';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { storage } from '@/platform/storage/storage';
import { setEmail, setEmailValid, setVerifiedEmailSent } from '../state/signUpActions';

/** Brings back the address that still waits to be confirmed: the profile's, else the one last sent from here. */
export async function restorePendingAddress({ getState, dispatch }: AppStore) {
  const { email, emailVerifiedByUser } = selectUserProfile(getState());
  if (emailVerifiedByUser) return;
  const address = email || (await storage.getItem(asyncStorage.VERIFIED_EMAIL_SENT));
  if (!address) return;
  dispatch(setVerifiedEmailSent(address));
  dispatch(setEmail(address));
  dispatch(setEmailValid(validateEmail(address)));
}

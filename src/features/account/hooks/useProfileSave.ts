import { useRef } from 'react';
import { Platform } from 'react-native';
import { config } from '@/core/config/config';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { _showAlertEmailVerifiedByUser } from '../navigation/_showAlertEmailVerifiedByUser';
import { isFormValid, saveBodyOf, type FormValues } from '../rules/profileForm';
import { selectUserProfile } from '../state/profileSelectors';
import { updateUserProfileData } from '../state/userActions';
import { selectIsSaving, selectSaveProfileStatus } from '../state/userSelectors';

/** Gives the function that checks and saves the profile form; the page leaves when that has succeeded. */
export function useProfileSave() {
  const page = useScreen();
  const { dispatch, getState } = useAppStore();
  // Noted when the request leaves: its answer replaces the profile.
  const sent = useRef<{ verified?: boolean; newAddress: boolean }>(null);

  const leave = () => {
    if (!isOnTop(page)) return;
    if (Platform.OS === 'ios' && config.tavleroApplicationId === 'tavlero')
      page.navigator.replace(routeTo('EventsPage'));
    else page.navigator.pop();
  };

  useRequestOutcome(selectSaveProfileStatus, {
    onSuccess() {
      if (!sent.current) return;
      if (!sent.current.verified) return _showAlertEmailVerifiedByUser(leave);
      if (sent.current.newAddress) showAlert(texts.verifyNewEmailTitle, texts.verifyNewEmailText);
      leave();
    },
    onFailure: () => showAlert(texts.profileSaveErrorTitle, texts.profileSaveErrorText),
  });

  return (values: FormValues) => {
    if (selectIsSaving(getState())) return;
    if (!isFormValid(values))
      return showAlert(texts.profileFieldsEmptyErrorTitle, texts.profileFieldsEmptyErrorText);
    const { email, emailVerifiedByUser } = selectUserProfile(getState());
    sent.current = { verified: emailVerifiedByUser, newAddress: 'email' in values && values.email !== email };
    dispatch(updateUserProfileData(saveBodyOf(values)));
  };
}

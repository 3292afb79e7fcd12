import { useEffect, useEffectEvent, useState } from 'react';
import { useAppStore } from '@/core/state/hooks';
import { _showAlertEmailVerifiedByUser } from '../navigation/_showAlertEmailVerifiedByUser';
import { formValuesOf } from '../rules/profileForm';
import { selectEmailVerified, selectUserProfile } from '../state/profileSelectors';
import { setInputsValues } from '../state/userActions';
import { selectProfileValues } from '../state/userSelectors';

const REMINDER_DELAY = 1000;

/**
 * The values of the profile form. The store has them too: there the way back finds what is not saved, and a
 * page that is made anew for another language what the guest had typed.
 */
export function useProfileForm(languageChange = false) {
  const { dispatch, getState } = useAppStore();
  const [values, setValues] = useState(() =>
    formValuesOf(languageChange ? selectProfileValues(getState()) : selectUserProfile(getState())),
  );

  const begin = useEffectEvent(() => {
    if (languageChange) return;
    for (const [field, value] of Object.entries(values)) dispatch(setInputsValues(field, value));
    if (!values.email || selectEmailVerified(getState())) return;
    const reminder = setTimeout(() => _showAlertEmailVerifiedByUser(), REMINDER_DELAY);
    return () => clearTimeout(reminder);
  });
  useEffect(() => begin(), []);

  const onChange = (field: string, value: unknown) => {
    setValues(before => ({ ...before, [field]: value }));
    dispatch(setInputsValues(field, value));
  };
  return { values, onChange };
}

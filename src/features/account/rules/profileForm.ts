import { Platform } from 'react-native';
import { config } from '@/core/config/config';
import type { ProfileFormEntry } from '@/core/config/UiConfig';

/** What stands in the form, by the names of the profile's fields. */
export type FormValues = Record<string, unknown>;

export const formEntries = () => config.UI_CONFIG.UserProfilePage.INPUTS_CONFIG;

/** A date has three. */
const fieldsOfEntry = ({ id }: ProfileFormEntry) => [id].flat();

/** The fields that the brand's form has, in its order. */
export const formValuesOf = (source: FormValues): FormValues =>
  Object.fromEntries(
    formEntries()
      .flatMap(fieldsOfEntry)
      .map(field => [field, source[field]]),
  );

export const saveBodyOf = (values: FormValues) => ({ id: '', type: null, ...formValuesOf(values) });

type ValidatorName = 'required';

export const FormInputValidator = {
  validators: ['required'] satisfies ValidatorName[],
  isValid: (value: unknown, name: ValidatorName): boolean => FormInputValidator[name](value),
  required: (value: unknown) =>
    value === true || (typeof value === 'string' && value !== '') || (typeof value === 'number' && value > 0),
};

/** On iOS this app doesn't insist on them. */
const isOptionalHere = ({ id, type }: ProfileFormEntry) =>
  Platform.OS === 'ios' &&
  config.tavleroApplicationId === 'zef' &&
  (type === 'DatePicker' || id === 'streetAddress' || id === 'gender');

export const isFormValid = (values: FormValues) =>
  formEntries().every(entry => {
    const validators = 'validators' in entry && !isOptionalHere(entry) ? (entry.validators ?? []) : [];
    return validators.every(name =>
      fieldsOfEntry(entry).every(field => FormInputValidator.isValid(values[field], name)),
    );
  });

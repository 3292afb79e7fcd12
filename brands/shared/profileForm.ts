/*
 * Defines the ready-made controls of a profile form, from which each brand's UI config picks its
 * own list. The text inputs come from one builder that adds the shared look, while the other kinds
 * are written out. The `satisfies` check keeps the exact keys, so a config that names an unknown
 * control fails to compile.
 */
import type { ProfileFormEntry, ProfileTextInput } from '@/core/config/UiConfig';

const field = {
  style: 'textField',
  underlineColorAndroid: 'COLOR_UNDERLINE_TEXT_INPUT',
  placeholderTextColor: 'COLOR_PLACEHOLDER_TEXT_INPUT',
  keyboardAppearance: 'dark',
  returnKeyType: 'next',
  validators: ['required'],
} as const;

/**
 * With only an id, as in `textInput('city')`, the id, value and placeholder are all 'city'.
 * `validators` comes after `...field` to replace the shared readonly list with a copy of its own
 * for each input.
 */
const textInput = (
  id: ProfileTextInput['id'],
  placeholder: string = id,
  keyboardType: ProfileTextInput['keyboardType'] = 'default',
): ProfileFormEntry => ({
  type: 'TextInput',
  id,
  value: id,
  placeholder,
  keyboardType,
  defaultValue: '',
  ...field,
  validators: [...field.validators],
});

/** The controls that a brand's profile form is put together from. */
export const profileForm = {
  firstName: textInput('firstName'),
  lastName: textInput('lastName'),
  email: textInput('email', 'email', 'email-address'),
  phone: textInput('phone', 'phoneNumber', 'numeric'),
  streetAddress: textInput('streetAddress'),
  postalCode: textInput('postalCode', 'postalCode', 'numeric'),
  city: textInput('city'),
  birthday: {
    type: 'DatePicker',
    id: ['birthYear', 'birthDayOfMonth', 'birthMonth'],
    placeholder: 'birthday',
    style: 'textField',
    validators: ['required'],
    defaultValue: ['', '', ''],
  },
  gender: {
    type: 'RadioButtons',
    id: 'gender',
    buttons: [
      { value: 'male', label: 'male' },
      { value: 'female', label: 'female' },
    ],
    defaultValue: 'male',
  },
  recommendCodeLink: {
    type: 'Link',
    id: 'recommendCodeLink',
    linkTextKey: 'profileRecommendCodeLink',
    linkDescriptionKey: 'profileRecommendCodeDescription',
  },
  allowMarketing: {
    type: 'Switch',
    id: 'allowMarketing',
    value: 'allowMarketing',
    label: 'allowMarketingText',
    defaultValue: false,
  },
} satisfies Record<string, ProfileFormEntry>;

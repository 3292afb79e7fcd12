import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** Brands keep the values of the form controls with those of the profile page. */
export const { stylize, stylizeConst } = styleModule('UserProfilePage', theme => {
  const base = baseStyles();
  const input: Style = {
    ...theme.textOver(base.textInput, 'TEXT_INPUT'),
    paddingVertical: 5,
  };
  const inputBorder: Style = {
    borderBottomColor: theme('INPUT_BOTTOM_BORDER_COLOR'),
    borderBottomWidth: theme('INPUT_BOTTOM_BORDER_WIDTH'),
  };

  return {
    // Android indents a field's text by itself, as far as the date's.
    textField: {
      ...input,
      height: theme('HEIGHT_INPUT'),
      ...(Platform.OS === 'web' && { paddingHorizontal: 5 }),
    },
    datePickerField: input,
    datePlaceholder: { color: theme('COLOR_PLACEHOLDER_TEXT_INPUT') },
    datePickerBorder: { marginVertical: 10, padding: 5 },
    datePickerIOS: { backgroundColor: theme('INPUT_BOTTOM_BORDER_COLOR') },
    inputBorder,
    inputBorderIos: Platform.OS === 'ios' ? inputBorder : {},

    switchBlock: {
      flexDirection: 'row',
      justifyContent: 'space-around',
      gap: 12,
      marginTop: theme('MARGIN_TOP_SWITCH'),
    },
    switchLabel: {
      ...base.fullSize,
      ...theme.textOver(base.textPageDescription, 'SWITCH_LABEL'),
    },
    radioButtonLabel: theme.textOver(base.textPageDescription, 'RADIO_LABEL'),
    formCheckbox: { overflow: 'hidden' },

    linkContainer: { marginTop: theme('MARGIN_VERTICAL_LINK') },
    linkButton: {
      ...base.accentTextGround,
      alignSelf: 'flex-start',
      marginVertical: theme('MARGIN_VERTICAL_LINK'),
    },
    linkText: theme.text('LINK'),
    linkDescription: { ...theme.text('LINK'), color: theme('COLOR_DESCRIPTION_LINK') },
    // Every brand writes the explanation dark, and a form without a ground of its own lies on a dark picture.
    linkDescriptionGround:
      theme('BACKGROUND_COLOR_PROFILE_PAGE') === 'transparent'
        ? { ...base.primaryBackground, padding: 12, borderRadius: 6, overflow: 'hidden' }
        : {},
  };
});

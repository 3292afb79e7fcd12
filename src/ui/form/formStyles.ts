import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** Brands keep the values of the form controls with those of the profile page. */
export const { stylize, stylizeConst } = styleModule('UserProfilePage', theme => {
  const base = baseStyles();
  const input: Style = {
    ...base.textInput,
    color: theme('COLOR_TEXT_INPUT'),
    fontSize: theme('FONT_SIZE_TEXT_INPUT'),
    fontWeight: theme('FONT_WEIGHT_TEXT_INPUT'),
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
      ...base.textPageDescription,
      fontSize: theme('FONT_SIZE_SWITCH_LABEL'),
      color: theme('COLOR_SWITCH_LABEL'),
    },
    radioButtonLabel: {
      ...base.textPageDescription,
      fontSize: theme('FONT_SIZE_RADIO_LABEL'),
      color: theme('COLOR_RADIO_LABEL'),
    },
    formCheckbox: { overflow: 'hidden' },

    linkContainer: { marginTop: theme('MARGIN_VERTICAL_LINK') },
    linkButton: {
      ...base.accentTextGround,
      alignSelf: 'flex-start',
      marginVertical: theme('MARGIN_VERTICAL_LINK'),
    },
    linkText: {
      ...base.textLink,
      color: theme('COLOR_LINK'),
      fontSize: theme('FONT_SIZE_LINK'),
      fontWeight: theme('FONT_WEIGHT_LINK'),
    },
    linkDescription: {
      ...base.textPageDescription,
      color: theme('COLOR_DESCRIPTION_LINK'),
      fontSize: theme('FONT_SIZE_LINK'),
      fontWeight: theme('FONT_WEIGHT_LINK'),
    },
    // Every brand writes the explanation dark, and a form without a ground of its own lies on a dark picture.
    linkDescriptionGround:
      theme('BACKGROUND_COLOR_PROFILE_PAGE') === 'transparent'
        ? { ...base.primaryBackground, padding: 12, borderRadius: 6, overflow: 'hidden' }
        : {},
  };
});

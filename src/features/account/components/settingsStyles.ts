import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('SettingsPage', theme => {
  const base = baseStyles();
  const font = (name: string): Style => ({
    fontSize: theme(`FONT_SIZE_${name}`),
    color: theme(`COLOR_${name}`),
    fontWeight: theme(`FONT_WEIGHT_${name}`),
  });
  const line = base.separatorBackground.backgroundColor;
  return {
    pageContainer: { ...base.fullSize, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    selectLanguageRow: {
      marginVertical: theme('MARGIN_Y_SELECT_LANGUAGE_ROW'),
      marginHorizontal: theme('MARGIN_X_SELECT_LANGUAGE_ROW'),
    },
    selectLanguageText: {
      ...base.textPageTitle,
      ...font('SELECT_LANGUAGE_TEXT'),
      marginBottom: theme('MARGIN_BOTTOM_SELECT_LANGUAGE_LABEL'),
    },
    selectLanguagePickerRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      height: theme('HEIGHT_LANGUAGE_LIST_ITEM'),
    },
    selectedLanguage: { ...base.textPageContent, ...font('SELECTED_LANGUAGE_TEXT') },
    // The lines between the rows and round them are its ground.
    languageList: { padding: 1, gap: 1, backgroundColor: line },
    selectLanguageListItem: {
      justifyContent: 'center',
      height: theme('HEIGHT_LANGUAGE_LIST_ITEM'),
      paddingHorizontal: theme('PADDING_X_LANGUAGE_LIST_ITEM'),
      backgroundColor: theme('BG_COLOR_PAGE_CONTAINER'),
    },
    selectLanguageListText: { ...base.textPageDescription, ...font('SELECT_LANGUAGE_LIST_TEXT') },
  };
});

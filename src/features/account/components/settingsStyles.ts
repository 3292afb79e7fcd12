import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('SettingsPage', theme => {
  const base = baseStyles();
  const line = base.separatorBackground.backgroundColor;
  return {
    pageContainer: { ...base.fullSize, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    selectLanguageRow: {
      marginVertical: theme('MARGIN_Y_SELECT_LANGUAGE_ROW'),
      marginHorizontal: theme('MARGIN_X_SELECT_LANGUAGE_ROW'),
    },
    selectLanguageText: {
      ...theme.text('SELECT_LANGUAGE_TEXT'),
      marginBottom: theme('MARGIN_BOTTOM_SELECT_LANGUAGE_LABEL'),
    },
    selectLanguagePickerRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      height: theme('HEIGHT_LANGUAGE_LIST_ITEM'),
    },
    selectedLanguage: theme.text('SELECTED_LANGUAGE_TEXT'),
    // The lines between the rows and round them are its ground.
    languageList: { padding: 1, gap: 1, backgroundColor: line },
    selectLanguageListItem: {
      justifyContent: 'center',
      height: theme('HEIGHT_LANGUAGE_LIST_ITEM'),
      paddingHorizontal: theme('PADDING_X_LANGUAGE_LIST_ITEM'),
      backgroundColor: theme('BG_COLOR_PAGE_CONTAINER'),
    },
    selectLanguageListText: theme.text('SELECT_LANGUAGE_LIST_TEXT'),
  };
});

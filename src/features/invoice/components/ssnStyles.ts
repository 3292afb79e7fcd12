import { StyleSheet } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const keyboardHeight = 200;

export const { stylize } = styleModule('SocialSecurityNumberPage', theme => {
  const base = baseStyles();
  const margin = theme<number>('MARGIN_SELECT_CC_TITLE');
  return {
    pageContainer: { flex: 1, backgroundColor: theme('BACKGROUND_COLOR_CC_PAGE') },
    pageTitle: { ...theme.text('SELECT_CC_TITLE'), margin },
    logo: { alignItems: 'flex-start', marginHorizontal: theme('MARGIN_BASIC'), marginTop: margin },
    description: { ...base.textPageDescription, margin },
    termsLink: { margin },
    termsLinkText: { ...base.textPageDescription, textDecorationLine: 'underline' },
    termsBlock: { marginHorizontal: theme('MARGIN_BASIC') },
    submitButton: { height: theme('HEIGHT_EMAIL_SUBMIT_BUTTON') },

    boxes: { flexDirection: 'row', justifyContent: 'center', margin: theme('MARGIN_BASIC') },
    box: {
      width: 25,
      height: 25,
      alignItems: 'center',
      justifyContent: 'center',
      marginHorizontal: theme('INPUT_HORIZONTAL_MARGIN'),
      borderBottomWidth: 1,
      borderBottomColor: theme('FOCUS_BACKGROUND_COLOR'),
    },
    focusedBox: { backgroundColor: theme('FOCUS_BACKGROUND_COLOR') },
    disabledBox: { borderBottomColor: 'transparent' },
    boxText: base.textPageContent,

    padWindow: { overflow: 'hidden' },
    padRow: { flexDirection: 'row' },
    padCell: {
      flex: 1,
      height: keyboardHeight / 4,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: base.separatorBackground.backgroundColor,
    },
    key: { height: '100%', alignItems: 'center', justifyContent: 'center' },
    keyText: base.textPageTitle,
    keyIcon: { color: base.textPageTitle.color, fontSize: 25 },
  };
});

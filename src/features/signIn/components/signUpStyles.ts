import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('SignUpPage', theme => {
  const base = baseStyles();
  const sentLine = (name: string): Style => ({
    ...theme.text(name),
    marginBottom: theme(`MARGIN_BOTTOM_${name}`),
    textAlign: theme(`TEXT_ALIGN_${name}`),
  });

  return {
    pageContainer: {
      ...base.fullSize,
      overflow: 'hidden',
      backgroundColor: theme('BACKGROUND_PAGE_CONTAINER'),
    },
    fullSize: base.fullSize,
    pagePadding: { paddingHorizontal: theme('PADDING_PAGE') },
    verifyTitle: { alignItems: 'flex-start', marginBottom: theme('MARGIN_BOTTOM_PAGE_TITLE') },
    titleContainer: { marginTop: theme('MARGIN_TOP_PAGE_TITLE') },
    signUpPageTitle: {
      ...theme.text('TITLE'),
      fontSize: theme('FONT_SIZE_PAGE_TITLE'),
      marginBottom: theme('MARGIN_BOTTOM_PAGE_TITLE'),
    },
    textPageDescription: theme.text('PAGE_DESCRIPTION'),

    signUpCaseButton: {
      borderBottomWidth: theme('BORDER_BOTTOM_BUTTON_WIDTH'),
      borderBottomColor: theme('BORDER_BOTTOM_BUTTON_COLOR'),
    },
    signUpButtonCaseFaceIcon: {
      width: theme('WIDTH_BUTTONS_FACE_ICON'),
      textAlign: theme('ALIGN_X_FACE_ICON'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_FACE_ICON'),
    },
    // The glyph's own box may be wider than the room that it is given.
    signUpCaseButtonActionIcon: {
      width: theme('WIDTH_BUTTONS_ACTION_ICON'),
      flexDirection: 'row',
      justifyContent: 'center',
      marginLeft: theme('MARGIN_LEFT_ACTION_ICON'),
      marginRight: theme('MARGIN_RIGHT_ACTION_ICON'),
    },
    actionGlyph: {
      flexShrink: 0,
      width: theme('SIZE_BUTTONS_ACTION_ICON'),
      textAlign: theme('ALIGN_X_ACTION_ICON'),
    },
    authListItemStyle: theme.textOver({}, 'AUTH_LIST_ITEM_TITLE'),

    emailSignUpContainer: { marginHorizontal: theme('MARGIN_HORIZONTAL_EMAIL_SIGN_UP') },
    emailInputFrame: { marginTop: theme('MARGIN_TOP_EMAIL_INPUT') },
    emailInput: {
      ...theme.text('EMAIL_INPUT'),
      height: 50,
      paddingHorizontal: theme('PADDING_HORIZONTAL_EMAIL_INPUT'),
    },
    emailSubmitButton: { height: theme('HEIGHT_EMAIL_SUBMIT_BUTTON') },

    emailSentContainer: {
      alignItems: theme('ALIGN_ITEMS_EMAIL_SENT_CONTAINER'),
      marginVertical: theme('MARGIN_VERTICAL_EMAIL_SENT_CONTAINER'),
      paddingHorizontal: theme('PADDING_HORIZONTAL_EMAIL_SENT_CONTAINER'),
    },
    emailSentText: sentLine('EMAIL_SENT_TEXT'),
    emailSentValue: { ...sentLine('EMAIL_SENT'), maxWidth: '100%' },
    emailSentInstruction: {
      ...theme.text('EMAIL_SENT_INSTRUCTIONS'),
      textAlign: theme('TEXT_ALIGN_EMAIL_SENT_TEXT'),
    },
    resendEmailLink: {
      ...base.accentTextGround,
      alignSelf: 'flex-start',
      marginTop: theme('MARGIN_TOP_EMAIL_RESEND_LINK'),
    },

    verifiedContainer: {
      ...base.fullSize,
      paddingHorizontal: theme('PADDING_HORIZONTAL_VERIFIED_CONTAINER'),
    },
    signUpWelcome: { marginTop: theme('MARGIN_TOP_VERIFIED_CONTENT') },
    signUpWelcomeText: {
      ...theme.text('WELCOME_TEXT'),
      fontSize: theme.size(['FONT_SIZE_WELCOME_TEXT_COEFFICIENT'], share => windowSize.get().width * share),
      textAlign: theme('TEXT_ALIGN_WELCOME_TEXT'),
    },
    signUpDataLoadingText: {
      ...theme.text('VERIFIED_TEXT'),
      textAlign: theme('TEXT_ALIGN_VERIFIED_TEXT'),
    },
  };
});

import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('SignUpPage', theme => {
  const base = baseStyles();
  const font = (name: string): Style => ({
    fontSize: theme(`FONT_SIZE_${name}`),
    color: theme(`FONT_COLOR_${name}`),
    fontWeight: theme(`FONT_WEIGHT_${name}`),
  });
  const sentLine = (name: string): Style => ({
    ...font(name),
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
      ...base.textPageTitle,
      fontSize: theme('FONT_SIZE_PAGE_TITLE'),
      color: theme('COLOR_TITLE'),
      fontWeight: theme('FONT_WEIGHT_TITLE'),
      fontFamily: theme<string>('FONT_FAMILY_TITLE') ?? base.text.fontFamily,
      marginBottom: theme('MARGIN_BOTTOM_PAGE_TITLE'),
    },
    textPageDescription: { ...base.textPageDescription, ...font('PAGE_DESCRIPTION') },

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
    authListItemStyle: {
      fontWeight: theme('FONT_WEIGHT_AUTH_LIST_ITEM_TITLE'),
      fontFamily: theme('FONT_FAMILY_AUTH_LIST_ITEM_TITLE'),
    },

    emailSignUpContainer: { marginHorizontal: theme('MARGIN_HORIZONTAL_EMAIL_SIGN_UP') },
    emailInputFrame: { marginTop: theme('MARGIN_TOP_EMAIL_INPUT') },
    emailInput: {
      ...base.textInput,
      ...font('EMAIL_INPUT'),
      height: 50,
      paddingHorizontal: theme('PADDING_HORIZONTAL_EMAIL_INPUT'),
    },
    emailSubmitButton: { height: theme('HEIGHT_EMAIL_SUBMIT_BUTTON') },

    emailSentContainer: {
      alignItems: theme('ALIGN_ITEMS_EMAIL_SENT_CONTAINER'),
      marginVertical: theme('MARGIN_VERTICAL_EMAIL_SENT_CONTAINER'),
      paddingHorizontal: theme('PADDING_HORIZONTAL_EMAIL_SENT_CONTAINER'),
    },
    emailSentText: { ...base.textPageDescription, ...sentLine('EMAIL_SENT_TEXT') },
    emailSentValue: { ...base.textPageTitle, ...sentLine('EMAIL_SENT'), maxWidth: '100%' },
    emailSentInstruction: {
      ...base.textPageDescription,
      ...font('EMAIL_SENT_INSTRUCTIONS'),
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
      ...base.text,
      fontSize: theme.size(['FONT_SIZE_WELCOME_TEXT_COEFFICIENT'], share => windowSize.get().width * share),
      color: theme('COLOR_WELCOME_TEXT'),
      fontWeight: theme('FONT_WEIGHT_WELCOME_TEXT'),
      textAlign: theme('TEXT_ALIGN_WELCOME_TEXT'),
    },
    signUpDataLoadingText: {
      ...base.text,
      color: theme('COLOR_VERIFIED_TEXT'),
      fontSize: theme('FONT_SIZE_VERIFIED_TEXT'),
      fontWeight: theme('FONT_WEIGHT_VERIFIED_TEXT'),
      textAlign: theme('TEXT_ALIGN_VERIFIED_TEXT'),
    },
  };
});

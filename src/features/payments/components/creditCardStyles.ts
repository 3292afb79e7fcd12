import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

/** Some brands' arrows are a thin line in a huge glyph: the box shows its middle and keeps the row low. */
const ICON_BOX_HEIGHT = 60;
const sides: Record<string, Style['alignItems']> = { left: 'flex-start', right: 'flex-end' };

export const { stylize, stylizeConst } = styleModule('CreditCardPage', theme => {
  const base = baseStyles();
  const margin = theme<number>('MARGIN_SELECT_CC_TITLE');

  const iconBox = (width: string, align: string, marginHorizontal: string): Style => ({
    width: theme(width),
    height: ICON_BOX_HEIGHT,
    marginHorizontal: theme(marginHorizontal),
    alignItems: sides[theme<string>(align) ?? ''] ?? 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  });
  const picture = (widthKey: string, ratio: number): Style => ({
    width: theme.size([widthKey], width => width),
    height: theme.size([widthKey], width => width / ratio),
  });

  return {
    pageContainer: { flex: 1, backgroundColor: theme('BACKGROUND_COLOR_CC_PAGE') },
    pageTitle: { ...theme.textOver(base.textPageTitle, 'SELECT_CC_TITLE'), margin },
    emptyListText: { ...base.textPageContent, marginHorizontal: margin },
    attentionText: {
      ...theme.textOver(base.textPageDescription, 'ATTENTION_TEXT'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_ATTENTION_TEXT'),
      marginVertical: theme('MARGIN_VERTICAL_ATTENTION_TEXT'),
      textAlign: 'center',
    },

    ccItem: {
      borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_CC_LIST_ITEM'),
      borderBottomColor: theme('BORDER_BOTTOM_COLOR_CC_LIST_ITEM'),
    },
    ccIcon: iconBox(
      'ICON_CREDIT_CARD_WIDTH',
      'ICON_CREDIT_CARD_ALIGN_X',
      'ICON_MARGIN_HORIZONTAL_CREDIT_CARD',
    ),
    ccDeleteIcon: iconBox(
      'ICON_CREDIT_CARD_REMOVE_WIDTH',
      'ICON_CREDIT_CARD_ALIGN_X_REMOVE',
      'ICON_MARGIN_HORIZONTAL_CREDIT_CARD_REMOVE',
    ),
    ccActionIcon: iconBox(
      'ICON_CREDIT_CARD_WIDTH_ACTION',
      'ICON_CREDIT_CARD_ALIGN_X_ACTION',
      'ICON_CREDIT_CARD_MARGIN_HORIZONTAL_ACTION',
    ),
    ccTypeIcon: iconBox('ICON_CC_TYPE_WIDTH', 'ICON_CC_TYPE_ALIGN_X', 'ICON_CC_TYPE_MARGIN_HORIZONTAL'),
    ccTypeActionIcon: iconBox(
      Platform.OS === 'ios' && theme('ICON_CC_TYPE_ACTION_WIDTH_IOS')
        ? 'ICON_CC_TYPE_ACTION_WIDTH_IOS'
        : 'ICON_CC_TYPE_ACTION_WIDTH',
      'ICON_CC_TYPE_ACTION_ALIGN_X',
      'ICON_CC_TYPE_ACTION_MARGIN_HORIZONTAL',
    ),

    logo: {
      ...base.secondaryBackground,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      borderRadius: 12,
    },
    logoGlyph: { color: theme('BACKGROUND_COLOR_CC_PAGE'), fontSize: 28 },
    logoText: { ...base.textListItemTitle, color: theme('BACKGROUND_COLOR_CC_PAGE') },
    paymentMethodLogoImage: {
      ...picture('ICON_CC_TYPE_WIDTH', 1),
      marginHorizontal: theme('ICON_CC_TYPE_MARGIN_HORIZONTAL'),
      marginVertical: 5,
    },
    afterPayImage: picture('ARTERPAY_LOGO_WIDTH', 3),
    applePayContainer: {
      marginHorizontal: theme('ICON_CC_TYPE_MARGIN_HORIZONTAL'),
      marginVertical: 10,
      borderWidth: 1,
      borderColor: 'black',
      borderRadius: 5,
      overflow: 'hidden',
    },
    applePayImage: { ...picture('ICON_CC_TYPE_WIDTH', 1.5), borderRadius: 0 },

    paymentWebView: { width: 0, height: 0, overflow: 'hidden' },
    visiblePaymentWebView: { flex: 1 },

    cardSettingPageContent: { padding: theme('PADDING_CARD_SETTING_CONTENT') ?? margin },
    cardSettingsLabelText: {
      ...theme.textOver(base.textPageContent, 'CARD_SETTINGS_LABEL'),
      marginHorizontal: margin,
    },
    cardNameInputText: { ...theme.textOver(base.textInput, 'CARD_NAME_INPUT'), ...base.accentTextGround },
    cardNameInputPlaceholder: { color: '#aaa' },
  };
});

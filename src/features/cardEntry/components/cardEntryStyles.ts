import { Platform } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('StripeCardPage', theme => {
  const base = baseStyles();
  const margin = theme<number>('MARGIN_TITLE');
  const ink = theme<string>('COLOR_TEXT_INPUT');
  const onCard = (fontSize: number, place: Style): Style => ({
    position: 'absolute',
    color: theme('COLOR_TEXT_CARD_INPUT'),
    fontFamily: theme(Platform.OS === 'ios' ? 'FONT_IOS' : 'FONT_ANDROID'),
    fontSize,
    ...place,
  });

  return {
    pageContainer: { flex: 1, backgroundColor: theme('BACKGROUND_COLOR_PAGE') },
    pageTitleContainer: { marginBottom: margin },
    pageTitle: { ...theme.text('TITLE'), margin },
    descriptionContainer: { marginTop: margin },
    description: { ...base.textPageDescription, margin, textAlign: 'center' },

    card: {
      width: theme('WIDTH_CARD_IMAGE'),
      height: theme('HEIGHT_CARD_IMAGE'),
      alignSelf: 'center',
      marginVertical: margin,
    },
    face: { position: 'absolute', width: '100%', height: '100%', backfaceVisibility: 'hidden' },
    brand: { position: 'absolute', top: 15, right: 15, minWidth: 60, height: 40, alignItems: 'center' },
    brandGlyph: { color: theme('COLOR_TEXT_CARD_INPUT'), fontSize: 24 },
    brandName: { ...onCard(12, { position: 'relative' }), fontWeight: 'bold' },
    number: onCard(21, { top: 95, left: 28 }),
    longNumber: { fontSize: 18 },
    expiryLabel: onCard(9, { bottom: 40, left: 218 }),
    expiry: onCard(16, { bottom: 20, left: 220 }),
    amexCvc: onCard(16, { top: 73, right: 30 }),
    // The card's light text would vanish on the white signature strip.
    cvc: {
      ...onCard(16, { top: 80, right: 30 }),
      backgroundColor: 'black',
      borderRadius: 4,
      paddingHorizontal: 6,
    },
    placeholder: { color: theme('COLOR_TEXT_CARD_INPUT_PLACEHOLDER') },
    focused: { color: theme('COLOR_TEXT_CARD_INPUT_FOCUSED'), fontWeight: 'bold' },
    bold: { fontWeight: 'bold' },

    fields: { flexDirection: 'row', flexWrap: 'wrap', marginTop: margin },
    wideField: { width: '100%', paddingHorizontal: margin, marginBottom: margin },
    halfField: { width: '50%', paddingHorizontal: margin, marginBottom: margin },
    label: { ...base.textPageDescription, marginBottom: 4 },
    input: {
      ...base.textInput,
      color: ink,
      height: 44,
      paddingHorizontal: 6,
      borderBottomWidth: 1,
      borderBottomColor: ink,
    },
    invalid: { color: theme('COLOR_ERROR_TEXT_INPUT'), borderBottomColor: theme('COLOR_ERROR_TEXT_INPUT') },
  };
});

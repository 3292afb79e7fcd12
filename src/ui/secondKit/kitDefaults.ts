/*
 * Supplies the fonts, colours and variables that `KitThemeStore` spreads over a `MAIN` section
 * without `colors`. All three groups go in together and win over groups of the same name there; a
 * section that has `colors` gets none of them.
 */
import type { TextStyle } from 'react-native';

/**
 * Has to stand above `fonts`, whose entries read two of these colours while the module loads.
 */
const colors = {
  transparent: '#00000000',
  codgray: '#1d1d1d',
  common: {
    alto: '#dfdfdf',
    black: '#000000',
    accent: '#202020',
    dark: '#000000',
    gray: '#474747',
    grayLight: '#717171',
    gray36: '#e3e3e336',
    white: '#fff',
    separation: '#646368',
    disabled: '#cccccc',
  },
  primary: { main: '#fff' },
  secondary: { main: '#909090' },
  error: { main: '#ff0000' },
  text: {
    primary: '#ffffff',
    secondary: '#929191',
    placeholder: '#d3d0c9',
    link: '#283897',
    input: '#65676a',
    inverse: '#333333',
  },
};

/**
 * Weight and slant are all that differs between the fonts; background and text colour are the same
 * throughout.
 */
const font = (
  fontWeight: TextStyle['fontWeight'],
  fontStyle: TextStyle['fontStyle'] = 'normal',
): TextStyle => ({
  backgroundColor: colors.transparent,
  color: colors.codgray,
  fontWeight,
  fontStyle,
});

const fonts = {
  regular: font('400'),
  italic: font('400', 'italic'),
  light: font('300'),
  lightitalic: font('300', 'italic'),
  semibold: font('600'),
  semibolditalic: font('600', 'italic'),
  bold: font('700'),
  bolditalic: font('700', 'italic'),
  extrabold: font('800'),
  extrabolditalic: font('800', 'italic'),
};

const variables = {
  MULTI_SIGN: '×',
  CURRENCY_SYMBOL: '€',
  CURRENCY_CODE: 'EUR',
  PAYMENT_FALLBACK_LINK: '://payment/returning/',
  BAR_HEIGHT: 60,
  WIDTH_SEPARATION: 0,
};

/** What a theme of the second kit gets when it brings no colours. */
export const kitDefaults = { fonts, colors, variables };

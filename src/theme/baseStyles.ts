import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { onceForTheme } from './onceForTheme';
import type { Style } from './styleModule';
import { themeOf, type Theme } from './theme';

/** The texts and boxes that style modules copy and extend: `{ ...baseStyles().textLink, margin: 4 }`. */
export const baseStyles = onceForTheme(() => {
  const theme = themeOf('MAIN');
  const { width, height } = windowSize.get();

  const text: Style = {
    backgroundColor: 'transparent',
    fontFamily: theme(Platform.OS === 'ios' ? 'FONT_IOS' : 'FONT_ANDROID'),
  };
  const coloured = (size: string, color: string, weight: string): Style => ({
    ...text,
    fontSize: theme(`FONT_SIZE_${size}`),
    color: theme(`COLOR_${color}`),
    fontWeight: theme(`FONT_WEIGHT_${weight}`),
  });
  const box = (style: Style) => style;

  return {
    fullSize: box({ flex: 1 }),
    fullWidth: box({ width }),
    fullHeight: box({ height }),
    primaryBackground: box({ backgroundColor: theme('COLOR_PRIMARY') }),
    secondaryBackground: box({ backgroundColor: theme('COLOR_SECONDARY') }),
    accentBackground: box({ backgroundColor: theme('COLOR_ACCENT') }),
    separatorBackground: box({ backgroundColor: theme('COLOR_SEPARATION') }),
    /** Behind a link or a field in the accent colour, which can't be read on a white page. */
    accentTextGround: box({
      backgroundColor: theme('COLOR_SECONDARY'),
      borderRadius: 5,
      paddingHorizontal: 12,
      paddingVertical: 8,
    }),
    text,
    textPageTitle: coloured('PAGE_TITLE', 'SECONDARY', 'BOLD'),
    textPageDescription: coloured('PAGE_DESCRIPTION', 'SECONDARY', 'THIN'),
    textPageContent: coloured('PAGE_CONTENT', 'SECONDARY', 'THIN'),
    textImageTitle: coloured('IMAGE_TITLE', 'PRIMARY', 'BOLD'),
    textImageContent: coloured('IMAGE_CONTENT', 'PRIMARY', 'THIN'),
    textListItemTitle: coloured('LIST_ITEM_TITLE', 'SECONDARY', 'BOLD'),
    textListItemText: coloured('LIST_ITEM_CONTENT', 'SECONDARY', 'THIN'),
    textLink: coloured('LINK', 'ACCENT', 'THIN'),
    textInput: {
      ...coloured('INPUT', 'ACCENT', 'THIN'),
      ...(Platform.OS === 'ios' && { height: theme<number>('INPUT_HEIGHT_IOS') }),
    } as Style,
    textPageError: coloured('PAGE_ERROR', 'SECONDARY', 'THIN'),
    tabLinkButton: box({
      borderBottomColor: 'transparent',
      borderBottomWidth: theme('BORDER_B_WIDTH_TAB_ITEM'),
      paddingTop: theme('PADDING_TOP_TAB_ITEM'),
      paddingBottom: theme('PADDING_BOTTOM_TAB_ITEM'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_TAB_ITEM'),
    }),
    tabsContainer: box({
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: theme('BORDER_B_WIDTH_TABS_CONTAINER'),
      borderBottomColor: theme('BORDER_B_COLOR_TABS_CONTAINER'),
      paddingHorizontal: theme('PADDING_X_TABS_CONTAINER'),
      backgroundColor: theme('COLOR_APP_BACKGROUND'),
    }),
    tabSelectedLinkButton: box({
      borderBottomWidth: theme('BORDER_B_WIDTH_TAB_ITEM'),
      borderBottomColor: theme('BORDER_B_COLOR_SELECTED_TAB'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_TAB_ITEM'),
    }),
    tabLinkText: coloured('TAB_LINK_TEXT', 'TAB_LINK_TEXT', 'TAB_LINK_TEXT'),
  };
});

/** The base text with the values that a section gives to one of its own texts. */
export function baseText(theme: Theme, name: string): Style {
  const { text } = baseStyles();
  const own = theme.text(name);
  return { ...text, ...own, fontFamily: own.fontFamily ?? text.fontFamily };
}

/** Only those values of a text that a section gives: laid over another style, they leave the rest of it. */
export const ownText = (theme: Theme, name: string): Style =>
  Object.fromEntries(Object.entries(theme.text(name)).filter(([, value]) => value));

import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { onceForTheme } from './onceForTheme';
import type { Style } from './styleModule';
import { themeOf } from './theme';

/** The texts and boxes that style modules copy and extend: `{ ...baseStyles().textLink, margin: 4 }`. */
export const baseStyles = onceForTheme(() => {
  const theme = themeOf('MAIN');
  const { width, height } = windowSize.get();

  const text: Style = {
    backgroundColor: 'transparent',
    fontFamily: theme(Platform.OS === 'ios' ? 'FONT_IOS' : 'FONT_ANDROID'),
  };
  const textOf = (size: string, color: string, weight: string): Style => ({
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
    text,
    textPageTitle: textOf('PAGE_TITLE', 'SECONDARY', 'BOLD'),
    textPageDescription: textOf('PAGE_DESCRIPTION', 'SECONDARY', 'THIN'),
    textPageContent: textOf('PAGE_CONTENT', 'SECONDARY', 'THIN'),
    textImageTitle: textOf('IMAGE_TITLE', 'PRIMARY', 'BOLD'),
    textImageContent: textOf('IMAGE_CONTENT', 'PRIMARY', 'THIN'),
    textListItemTitle: textOf('LIST_ITEM_TITLE', 'SECONDARY', 'BOLD'),
    textListItemText: textOf('LIST_ITEM_CONTENT', 'SECONDARY', 'THIN'),
    textLink: textOf('LINK', 'ACCENT', 'THIN'),
    textInput: {
      ...textOf('INPUT', 'ACCENT', 'THIN'),
      ...(Platform.OS === 'ios' && { height: theme<number>('INPUT_HEIGHT_IOS') }),
    } as Style,
    textPageError: textOf('PAGE_ERROR', 'SECONDARY', 'THIN'),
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
    tabLinkText: textOf('TAB_LINK_TEXT', 'TAB_LINK_TEXT', 'TAB_LINK_TEXT'),
  };
});

/*
 * Builds the shared text and box styles from the `MAIN` section and the window size, and builds
 * them again when other theme tables are handed in. Call it while building a style, not at module
 * load, because reading the theme before `ThemeManager.init` throws. The objects are plain and
 * kept between calls, so spread them into new ones and don't change them in place. A key whose
 * value the brand lacks stays in them as undefined until `registerStyles` drops it.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { onceForTheme } from './onceForTheme';
import type { Style } from './styleModule';
import { plainText, themeOf } from './theme';

/** The texts and boxes that style modules copy and extend: `{ ...baseStyles().textLink, margin: 4 }`. */
export const baseStyles = onceForTheme(() => {
  const main = themeOf('MAIN');
  // Measured together with the theme: `fullWidth` and `fullHeight` keep these numbers when the
  // window is resized, until other tables are handed in.
  const { width, height } = windowSize.get();

  const text = plainText();
  // The three parts are looked up independently: `coloured('LINK', 'ACCENT', 'THIN')` reads
  // `FONT_SIZE_LINK`, `COLOR_ACCENT` and `FONT_WEIGHT_THIN`.
  const coloured = (size: string, color: string, weight: string): Style => ({
    ...text,
    fontSize: main(`FONT_SIZE_${size}`),
    color: main(`COLOR_${color}`),
    fontWeight: main(`FONT_WEIGHT_${weight}`),
  });
  // Returns its argument unchanged and is there for the types: literals such as 'row' are checked
  // against `Style`, and `main` infers its value type from the property it fills.
  const box = (style: Style) => style;

  // On platforms other than iOS, `textInput` spreads `false`, which adds nothing, so it has no
  // `height` key at all.
  return {
    fullSize: box({ flex: 1 }),
    fullWidth: box({ width }),
    fullHeight: box({ height }),
    primaryBackground: box({ backgroundColor: main('COLOR_PRIMARY') }),
    secondaryBackground: box({ backgroundColor: main('COLOR_SECONDARY') }),
    accentBackground: box({ backgroundColor: main('COLOR_ACCENT') }),
    separatorBackground: box({ backgroundColor: main('COLOR_SEPARATION') }),
    /** Behind a link or a field in the accent colour, which can't be read on a white page. */
    accentTextGround: box({
      backgroundColor: main('COLOR_SECONDARY'),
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
      ...(Platform.OS === 'ios' && { height: main<number>('INPUT_HEIGHT_IOS') }),
    } as Style,
    textPageError: coloured('PAGE_ERROR', 'SECONDARY', 'THIN'),
    tabLinkButton: box({
      borderBottomColor: 'transparent',
      borderBottomWidth: main('BORDER_B_WIDTH_TAB_ITEM'),
      paddingTop: main('PADDING_TOP_TAB_ITEM'),
      paddingBottom: main('PADDING_BOTTOM_TAB_ITEM'),
      marginHorizontal: main('MARGIN_HORIZONTAL_TAB_ITEM'),
    }),
    tabsContainer: box({
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: main('BORDER_B_WIDTH_TABS_CONTAINER'),
      borderBottomColor: main('BORDER_B_COLOR_TABS_CONTAINER'),
      paddingHorizontal: main('PADDING_X_TABS_CONTAINER'),
      backgroundColor: main('COLOR_APP_BACKGROUND'),
    }),
    tabSelectedLinkButton: box({
      borderBottomWidth: main('BORDER_B_WIDTH_TAB_ITEM'),
      borderBottomColor: main('BORDER_B_COLOR_SELECTED_TAB'),
      marginHorizontal: main('MARGIN_HORIZONTAL_TAB_ITEM'),
    }),
    tabLinkText: coloured('TAB_LINK_TEXT', 'TAB_LINK_TEXT', 'TAB_LINK_TEXT'),
  };
});

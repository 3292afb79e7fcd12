/** The keys of the `MAIN` section, of all brands together. */
type MainKey =
  | 'FONT_IOS'
  | 'FONT_ANDROID'
  | 'FONT_LIGHT'
  | 'FONT_BOLD'
  | 'FONT_WEIGHT_BOLD'
  | 'FONT_WEIGHT_MEDIUM'
  | 'FONT_WEIGHT_THIN'
  | 'FONT_SIZE_PAGE_TITLE'
  | 'FONT_SIZE_PAGE_DESCRIPTION'
  | 'FONT_SIZE_PAGE_CONTENT'
  | 'FONT_SIZE_PAGE_ERROR'
  | 'FONT_SIZE_IMAGE_TITLE'
  | 'FONT_SIZE_IMAGE_CONTENT'
  | 'FONT_SIZE_LIST_ITEM_TITLE'
  | 'FONT_SIZE_LIST_ITEM_CONTENT'
  | 'FONT_SIZE_LINK'
  | 'FONT_SIZE_INPUT'
  | 'INPUT_HEIGHT_IOS'
  | 'COLOR_PRIMARY'
  | 'COLOR_SECONDARY'
  | 'COLOR_ACCENT'
  | 'COLOR_SEPARATION'
  | 'COLOR_BUTTON_RIPPLE'
  | 'COLOR_BUTTON_RIPPLE_OPACITY'
  | 'COLOR_STATUS_BAR'
  | 'COLOR_APP_BACKGROUND'
  | 'COLOR_SAVE_BUTTON_TEXT'
  | 'BACKGROUND_COLOR_NAV_BAR'
  | 'MARGIN_BASIC'
  | 'HEIGHT_MINIMIZED_BARS'
  | 'HEIGHT_TOOLBAR'
  | 'BORDER_B_WIDTH_TAB_ITEM'
  | 'PADDING_TOP_TAB_ITEM'
  | 'PADDING_BOTTOM_TAB_ITEM'
  | 'MARGIN_HORIZONTAL_TAB_ITEM'
  | 'BORDER_B_WIDTH_TABS_CONTAINER'
  | 'BORDER_B_COLOR_TABS_CONTAINER'
  | 'BORDER_B_COLOR_SELECTED_TAB'
  | 'PADDING_X_TABS_CONTAINER'
  | 'COLOR_TAB_LINK_TEXT'
  | 'FONT_SIZE_TAB_LINK_TEXT'
  | 'FONT_WEIGHT_TAB_LINK_TEXT';

/** Points to a key of the brand's own `MAIN`. No brand has `FONT_WEIGHT_LIGHT`: it reads as null. */
export type MainReference = { readonly path: MainKey | 'FONT_WEIGHT_LIGHT' };

export type ThemeValue = number | string | null;

/** A boolean reads as null. */
export type ThemeSection = Record<string, ThemeValue | MainReference | boolean>;

export type ThemeSections = Record<string, ThemeSection>;

export type ThemeTable = {
  _version?: string;
  MAIN: Partial<Record<MainKey, ThemeValue | MainReference>>;
  [section: string]: ThemeSection | string | undefined;
};

/** A value of the brand's `MAIN` section: `COLOR_TITLE: main('COLOR_ACCENT')`. */
export const main = (path: MainReference['path']): MainReference => ({ path });

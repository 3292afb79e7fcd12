/*
 * Builds the styles of the select lists from the theme. The list and its icons share one set under
 * `Select`, while the texts of a row have a set for each section. A row picks its set from
 * `rowStyles` by the section it is given, and takes `stylize` or `stylizeConst` from there.
 */
import { Platform } from 'react-native';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('Select', theme => ({
  selectListWrapper: { marginTop: 10 },
  selectScroll: { marginHorizontal: Platform.OS === 'ios' ? 5 : 0 },
  iconContainer: {
    width: theme('SELECT_ICON_WIDTH'),
    height: theme('SELECT_ICON_HEIGHT'),
    borderRadius: theme('SELECT_ICON_RADIUS'),
    margin: theme('SELECT_ICON_MARGIN'),
    borderWidth: theme('SELECT_ICON_BORDER_WIDTH_SELECTED'),
    borderColor: theme('SELECT_ICON_BORDER_COLOR_SELECTED'),
    alignItems: 'center',
    justifyContent: 'center',
  },
  multiSelectItem: { flexDirection: 'row', alignItems: 'center' },
}));

const rowStylesOf = (section: string) =>
  styleModule(section, theme => ({
    selectListItemTitle: theme.text('SELECT_LIST_ITEM_TITLE'),
    selectListItemText: theme.text('SELECT_LIST_ITEM_TEXT'),
  }));

/** The cart's lists have rows of their own in the theme, under the same keys. */
export const rowStyles = { Select: rowStylesOf('Select'), ShoppingCartPage: rowStylesOf('ShoppingCartPage') };
/**
 * Follows from the object: a section added there is at once allowed as a row's `section`.
 */
export type RowSection = keyof typeof rowStyles;

import { styleModule } from '@/theme/styleModule';

/** Brands without a look of their own for filters have the platform brand's height. */
export const filterContainerHeight = (): number => stylizeConst<number>('HEIGHT_FILTERS_CONTAINER') ?? 60;

export const { stylize, stylizeConst } = styleModule('Filter', theme => ({
  bar: {
    position: 'absolute',
    // Screen readers and the Tab key reach it before the rows.
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    height: filterContainerHeight(),
    flexDirection: 'row',
    gap: theme('PADDING_X_VENUES_FILTER_ITEM'),
    paddingHorizontal: theme('PADDING_X_VENUES_FILTER_ITEM'),
    paddingVertical: 8,
    backgroundColor: theme('BG_COLOR_FILTERS_CONTAINER'),
  },
  besideMenu: { paddingLeft: filterContainerHeight() },
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 3,
    backgroundColor: theme('BG_COLOR_FILTER_ITEM'),
  },
  select: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingLeft: theme('PADDING_X_VENUES_FILTER_ITEM'),
  },
  label: { ...theme.text('FILTER_ITEM_TEXT'), flex: 1 },
  icon: { padding: theme('PADDING_Y_VENUES_FILTER_ITEM') },
}));

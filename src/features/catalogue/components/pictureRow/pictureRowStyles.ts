/*
 * Builds the styles of picture rows and computes where each row lies in a vertical list.
 * `rowLayout` has to match the margins in `firstTilted` and `lastTilted`: both take their shift
 * from `listOffset`, so a change to one needs the same change to the other.
 */
import { config } from '@/core/config/config';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { themeOf } from '@/theme/theme';

/** Rows are equally high, but tilted ones begin above the list's first line and end below its last. */
export function rowLayout(index: number, totalCount: number) {
  const height = stylizeConst<number>('HEIGHT_COUPON_LIST_ITEM') ?? 0;
  // Pulls the first row up and is given back after the last. With three rows of 200 and a rise of
  // 30 the offsets are 0, 170 and 370 and the lengths 170, 200 and 230, which still add up to 600.
  const rise = config.UI_CONFIG.DiagonalImages.enabled ? listOffset() : 0;
  const isLast = index + 1 === totalCount;
  return {
    index,
    offset: index * height - (index > 0 ? rise : 0),
    length: height - (index === 0 ? rise : 0) + (isLast ? rise : 0),
  };
}

/**
 * A function, so the theme is read at each call and not while the module loads.
 */
const listOffset = () => themeOf('DiagonalComponents')<number>('HEIGHT_Y_LIST_OFFSET') ?? 0;

export const { stylize, stylizeConst } = styleModule('FrontPage', theme => {
  const { width } = windowSize.get();
  const diagonal = themeOf('DiagonalComponents');
  const offset = listOffset();
  const { textOver } = themeOf('CouponPage');
  const base = baseStyles();
  return {
    page: { flex: 1, overflow: 'hidden', ...base.secondaryBackground },
    tilted: {
      marginLeft: -offset,
      width: width + (diagonal<number>('WIDTH_LIST_ITEM_ADDITION') ?? 0),
      transform: [{ rotate: `${-(diagonal<number>('Z_ROTATION_ITEM') ?? 0)}deg` }],
    },
    firstTilted: { marginTop: -offset },
    lastTilted: { marginBottom: offset },
    horizontal: {
      width: width * (themeOf('MoravelStartPage')<number>('WIDTH_HORIZONTAL_LIST_ITEM') ?? 1),
    },
    highlightedItem: {
      borderBottomWidth: theme('BORDER_WIDTH_HIGHLIGHTED_LIST_ITEM'),
      borderBottomColor: theme('BORDER_COLOR_HIGHLIGHTED_LIST_ITEM'),
    },
    title: textOver(base.textLink, 'COUPON_LIST_ITEM_TITLE'),
    description: textOver(base.textPageTitle, 'COUPON_LIST_ITEM_DESCRIPTION'),
    content: { flex: 1, justifyContent: 'center', paddingHorizontal: theme('PADDING_NEWS_ITEM') },
  };
});

/*
 * Builds the styles of the event and venue lists from the theme, together with the geometry of
 * tilted rows. When diagonal images are on, `tilted` makes each row wider than the window,
 * `rowTilt` gives the angle for the row's animated style, and the marks layer is turned by the
 * opposite angle. The marks thus lie level again and span the window's width. When they are off,
 * rows stay level and the marks simply fill their row.
 */
import { StyleSheet } from 'react-native';
import { config } from '@/core/config/config';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule, type Style } from '@/theme/styleModule';
import { stylizeConst as diagonal } from '@/ui/diagonal/diagonalStyles';

/** Rows of the same height: a list knows where each of them lies without measuring. */
export const rowHeight = () => stylizeConst<number>('HEIGHT_EVENT_LIST_ITEM') ?? 240;

/** A tilted row reaches beyond the window on both sides, and all rows stand a little higher than level ones. */
function tilted(): { row: Style; marks: Style } {
  // The same switch decides in `rowTilt`: both have to agree, or the marks would be turned against
  // a row that is level.
  if (!config.UI_CONFIG.DiagonalImages.enabled) return { row: {}, marks: StyleSheet.absoluteFill as Style };
  const { width } = windowSize.get();
  // Half of it sticks out on each side. With a window of 400 and an addition of 40, a row starts
  // at -20 and is 440 wide; its marks start 20 further in and are 400 wide, so they cover the
  // window from edge to edge.
  const addition = diagonal<number>('WIDTH_LIST_ITEM_ADDITION') ?? 0;
  const margin = diagonal<number>('MARGIN_Y_IMAGE_CONTENT');
  return {
    row: {
      top: -(diagonal<number>('HEIGHT_Y_LIST_OFFSET') ?? 0),
      left: -addition / 2,
      width: width + addition,
    },
    marks: {
      position: 'absolute',
      top: margin,
      bottom: margin,
      left: addition / 2,
      width,
      transform: [{ rotate: `${diagonal<number>('Z_ROTATION_ITEM') ?? 0}deg` }],
    },
  };
}

/** How far a row is turned, for its animated style. */
export const rowTilt = () =>
  config.UI_CONFIG.DiagonalImages.enabled ? `${-(diagonal<number>('Z_ROTATION_ITEM') ?? 0)}deg` : '0deg';

/** The lists of events and of venues, and their cards. */
export const { stylize, stylizeConst } = styleModule('EventsPage', theme => {
  const { row, marks } = tilted();
  // Stays undefined if the theme has none, so that the marks aren't pinned to a right edge that
  // the theme never asked for.
  const right = theme<number>('RIGHT_POSITION_STAR');
  const padding = theme<number>('PADDING_EVENT_LIST_ITEM') ?? 0;
  const starSize = theme<number>('SIZE_EVENT_STAR_ICON_ANDROID') ?? 0;
  // Keeps texts clear of the star. The card's padding already covers part of the way and is taken
  // off: with 10 to the right, a star of 30 and a padding of 15 the margin is 10 + 30 + 8 - 15 =
  // 33. A large padding gives 0, never a negative margin.
  const besideStar: Style = { marginRight: Math.max(0, (right ?? 0) + starSize + 8 - padding) };
  const corner: Style = {
    position: 'absolute',
    top: theme('TOP_POSITION_STAR'),
    bottom: theme('BOTTOM_POSITION_STAR'),
    left: theme('LEFT_POSITION_STAR'),
    right,
  };

  return {
    page: { flex: 1, overflow: 'hidden' },
    row: { ...row, height: theme('HEIGHT_EVENT_LIST_ITEM'), overflow: 'hidden' },
    highlightedRow: {
      borderBottomWidth: theme('BORDER_WIDTH_HIGHLIGHTED_LIST_ITEM'),
      borderBottomColor: theme('BORDER_COLOR_HIGHLIGHTED_LIST_ITEM'),
    },
    card: {
      flex: 1,
      padding,
      alignItems: theme('ALIGN_TEXT_X'),
      justifyContent: theme('ALIGN_TEXT_Y'),
    },
    cardBesideTwoMarks: { paddingRight: padding + 40 },
    title: { ...theme.text('IMAGE_TITLE'), marginBottom: theme('MARGIN_BOTTOM_EVENT_NAME') },
    description: { ...theme.text('IMAGE_DESCRIPTION'), ...besideStar },
    line: { flexDirection: 'row', alignItems: 'center', ...besideStar },
    content: { ...theme.text('IMAGE_CONTENT'), flexShrink: 1 },
    distance: theme.text('IMAGE_CONTENT'),
    distanceIcon: { marginLeft: 7, marginRight: 7 },

    marks: { ...marks, pointerEvents: 'box-none' },
    star: corner,
    notPublished: corner,
    notPublishedBesideStar: { ...corner, right: right === undefined ? undefined : right + 40 },

    empty: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme('BG_COLOR_EVENTS_EMPTY_ERROR'),
    },
    emptyContent: { alignItems: 'center' },
    emptyText: {
      ...theme.textOver(baseStyles().textPageError, 'EMPTY_EVENTS_ERROR'),
      margin: 20,
      textAlign: 'center',
    },
    menuButton: { position: 'absolute' },
    menuButtonIcon: { margin: 15 },
  };
});

/*
 * Builds the styles of the stamp card details from the theme: the waiting view, the two faces of
 * the card and the grid of stamps. The shade for pictures is a plain constant because it doesn't
 * depend on the theme.
 */
import { styleModule, type Style } from '@/theme/styleModule';

/** Keeps white texts readable on any picture. */
export const pictureShade = 'linear-gradient(rgba(0, 0, 0, 0.35), rgba(0, 0, 0, 0.65))';

export const { stylize, stylizeConst } = styleModule('StampCardDetails', theme => {
  // Shared by front and back, so that both sides keep the same outline when the card turns; the
  // hidden overflow clips pictures to the round corners.
  const face: Style = { flex: 1, overflow: 'hidden', borderRadius: theme('BORDER_RADIUS_STAMP_CARD') };
  const padding = theme<number>('PADDING_STAMP_CARD_CONTENT');
  const centred = (name: string): Style => ({ ...theme.text(name), textAlign: 'center' });
  // The grid fills the space it is given, because StampsGrid measures it to choose a stamp size. A
  // position has no width or height here: StampsGrid adds the computed square.
  return {
    waiting: { flex: 1, justifyContent: 'center', backgroundColor: theme('COLOR_PAGE_BACKGROUND') },
    front: face,
    // Grows where a long name needs it.
    head: { minHeight: '30%' },
    headContent: { flexGrow: 1, padding, justifyContent: 'space-between' },
    count: { ...theme.text('STAMP_CARD_DETAILS_COUNT'), textAlign: 'right' },
    name: centred('STAMP_CARD_DETAILS_NAME'),
    description: centred('STAMP_CARD_DETAILS_DESCRIPTION'),
    stamps: { flex: 1, padding, backgroundColor: theme('BG_COLOR_STAMP_CARD_FRONT_SIDE') },
    grid: { flex: 1, justifyContent: 'space-around' },
    gridRow: { flexDirection: 'row', justifyContent: 'space-around' },
    position: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme('BORDER_RADIUS_STAMP_POSITION'),
      borderWidth: theme('BORDER_WIDTH_STAMP_POSITION'),
      borderColor: theme('BORDER_COLOR_STAMP_POSITION'),
    },
    number: theme.text('STAMP_NUMBER_TEXT'),
    back: {
      ...face,
      padding: theme('PADDING_TURNTABLE_STAMP_CARD_BACK_SIDE_VIEW'),
      backgroundColor: theme('COLOR_STAMP_CARD_BACK_SIDE_BACKGROUND'),
    },
    backHalf: { flexGrow: 1, justifyContent: 'center' },
    backText: centred('STAMP_CARD_DETAILS_BACK_SIDE_TEXT'),
  };
});

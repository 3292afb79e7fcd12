/** The levels, each with the theme key of its page's colour. */
export const DEFAULT_BACKGROUND_COLORS: Record<number, string | undefined> = {
  10: 'BLACK_COLOR_BACKGROUND',
  20: 'WHITE_COLOR_BACKGROUND',
  30: 'GREEN_COLOR_BACKGROUND',
  40: 'WHITE_COLOR_BACKGROUND',
  50: 'BLACK_COLOR_BACKGROUND',
  60: 'WHITE_COLOR_BACKGROUND',
  70: 'WHITE_COLOR_BACKGROUND',
};

/** A level that the app doesn't know looks like the first. */
export const levelOfLook = (level = 0) => (level in DEFAULT_BACKGROUND_COLORS ? level : 10);

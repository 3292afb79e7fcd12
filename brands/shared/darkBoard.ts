import type { ThemeChanges } from './extendTheme';

/** The contest's board writes the guess in the accent: a deep one needs the picture nearly black. */
export const darkBoard: ThemeChanges = {
  OpeningGoal: { SHADE_BOARD: 'linear-gradient(rgba(0, 0, 0, 0.55), rgba(0, 0, 0, 0.9) 55%)' },
};

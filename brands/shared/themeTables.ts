import type { ThemeTable } from '@/theme/themeTable';
import { genericTheme } from '@brands/generic/theme/theme';
import { moravelTheme } from '@brands/moravel/theme';
import { tavleroTheme } from '@brands/tavlero/theme/theme';
import { zefTheme } from '@brands/zef/theme';
import { cardPages } from './cardPages';
import { extraSections } from './extraSections';

/** The theme tables by brand key. `Generic` is what shows where a brand has no value. */
export const themeTables: Record<string, ThemeTable> = {
  Generic: { ...genericTheme, ...extraSections, ...cardPages },
  Tavlero: tavleroTheme,
  Zef: zefTheme,
  Moravel: moravelTheme,
};

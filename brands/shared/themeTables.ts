import type { ThemeTable } from '@/theme/themeTable';
import { moravelTheme } from '@brands/moravel/theme';
import { zefTheme } from '@brands/zef/theme';
import { baseTables } from './baseTables';

/** All theme tables by brand key, without the changes of any build. */
export const themeTables: Record<string, ThemeTable> = {
  ...baseTables,
  Zef: zefTheme,
  Moravel: moravelTheme,
};

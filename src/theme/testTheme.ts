import { brandBuild } from '@brands/build/chosen';
import { themeTables } from '@brands/shared/themeTables';
import { ThemeManager } from './ThemeManager';

export type TestBrand = 'Generic' | 'Tavlero' | 'Zef' | 'Moravel';

/** For tests: the theme as the app starts with it, or another brand's. */
export function loadTestTheme(brand?: TestBrand) {
  // Copies, so that one test's override does not reach the next.
  const tables = Object.fromEntries(Object.entries(themeTables).map(([key, table]) => [key, { ...table }]));
  ThemeManager.init({ tables, defaultTheme: 'Generic', appTheme: brand ?? 'Zef' });
  if (!brand) ThemeManager.overrideTheme(brandBuild.buildTheme);
}

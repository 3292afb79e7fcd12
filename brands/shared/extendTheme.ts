import type { ThemeSection, ThemeTable } from '@/theme/themeTable';

/** Sections with only the keys that a brand has otherwise. `undefined` leaves a key or a section out. */
export type ThemeChanges = {
  _version?: string;
  MAIN?: { [K in keyof ThemeTable['MAIN']]: ThemeTable['MAIN'][K] | undefined };
  [section: string]: { [key: string]: ThemeSection[string] | undefined } | string | undefined;
};

/** A brand's theme told as its differences from another brand's. What doesn't change is shared with it. */
export function extendTheme(base: ThemeTable, ...steps: ThemeChanges[]): ThemeTable {
  const theme = { ...base };
  for (const [name, change] of steps.flatMap(changes => Object.entries(changes))) {
    const section = theme[name];
    if (change === undefined) delete theme[name];
    else if (typeof change === 'string') theme[name] = change;
    else theme[name] = withoutUndefined({ ...(typeof section === 'object' && section), ...change });
  }
  return theme;
}

const withoutUndefined = (section: object) =>
  Object.fromEntries(Object.entries(section).filter(([, value]) => value !== undefined));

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
    else theme[name] = changed(typeof section === 'object' ? section : {}, change);
  }
  return theme;
}

/** Runs for thousands of keys before the first page: it looks only at those that change. */
function changed(section: object, change: Record<string, ThemeSection[string] | undefined>) {
  const next: ThemeSection = { ...section };
  for (const key in change) {
    const value = change[key];
    if (value === undefined) delete next[key];
    else next[key] = value;
  }
  return next;
}

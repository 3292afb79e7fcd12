import type { ThemeSection, ThemeTable } from '@/theme/themeTable';

/** Sections with only the keys that a brand has otherwise. `undefined` leaves a key or a section out. */
export type ThemeChanges = {
  _version?: string;
  MAIN?: { [K in keyof ThemeTable['MAIN']]: ThemeTable['MAIN'][K] | undefined };
  [section: string]: { [key: string]: ThemeSection[string] | undefined } | string | undefined;
};

/** A brand's theme told as its differences from another brand's. */
export function extendTheme(base: ThemeTable, ...steps: ThemeChanges[]): ThemeTable {
  return steps.reduce<ThemeTable>((theme, changes) => {
    const changed = Object.entries(changes).map(([name, change]) => {
      const section = theme[name];
      const isSection = typeof change === 'object' && typeof section === 'object';
      return [name, isSection ? { ...section, ...change } : change];
    });
    return withoutGaps({ ...theme, ...Object.fromEntries(changed) });
  }, base);
}

function withoutGaps(theme: ThemeTable): ThemeTable {
  const sections = Object.entries(theme).map(([name, section]) => [
    name,
    typeof section === 'object' ? withoutUndefined(section) : section,
  ]);
  return withoutUndefined(Object.fromEntries(sections));
}

const withoutUndefined = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;

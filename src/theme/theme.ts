import { ThemeManager, type ResolvedSection } from './ThemeManager';

/** Reads one section of the theme. The place that takes the value gives its type. */
export type Theme = {
  /** The value, or nothing: then the style property stays unset. */
  <T>(key: string): T | undefined;
  /**
   * A size computed from values of the section: `theme.size(['PADDING', 'SIZE_ICON'], (p, s) => 2 * p + s)`.
   * It needs every value, so those that the brand lacks are the platform brand's own.
   */
  size(keys: string[], compute: (...values: number[]) => number): number | undefined;
};

export function themeOf(name: string, section: ResolvedSection = ThemeManager.getThemeSection(name)): Theme {
  const theme = <T>(key: string) => (section[key] ?? undefined) as T | undefined;
  const size: Theme['size'] = (keys, compute) => {
    const values = keys.map(key => section[key] ?? ThemeManager.getPlatformValue(name, key));
    return values.every(value => typeof value === 'number') ? compute(...values) : undefined;
  };
  return Object.assign(theme, { size });
}

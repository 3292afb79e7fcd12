import { Platform } from 'react-native';
import { ThemeManager, type Lettering } from './ThemeManager';

/** Reads one section of the theme. The place that takes the value gives its type. */
export type Theme = {
  /** The value, or nothing: then the style property stays unset. */
  <T>(key: string): T | undefined;
  /** The colour, size, weight and font of a text: `theme.text('PAGE_TITLE')` reads `COLOR_PAGE_TITLE`… */
  text(name: string): Lettering;
  /**
   * A size computed from values of the section: `theme.size(['PADDING', 'SIZE_ICON'], (p, s) => 2 * p + s)`.
   * It needs every value, so those that the brand lacks are the platform brand's own.
   */
  size(keys: string[], compute: (...values: number[]) => number): number | undefined;
};

export function themeOf(name: string, section = ThemeManager.getThemeSection(name)): Theme {
  const theme = <T>(key: string) => {
    const value = section[key] ?? undefined;
    return (value && isFont(key) ? withFallback(String(value)) : value) as T | undefined;
  };
  const text: Theme['text'] = element => ({
    color: theme(`COLOR_${element}`),
    fontSize: theme(`FONT_SIZE_${element}`),
    fontWeight: theme(`FONT_WEIGHT_${element}`),
    fontFamily: theme(`FONT_FAMILY_${element}`),
  });
  const size: Theme['size'] = (keys, compute) => {
    const values = keys.map(key => section[key] ?? ThemeManager.getPlatformValue(name, key));
    return values.every(value => typeof value === 'number') ? compute(...values) : undefined;
  };
  return Object.assign(theme, { text, size });
}

const isFont = (key: string) => /^FONT_(FAMILY|IOS|ANDROID)/.test(key);

/** Browsers would show a serif font until the brand's is there. */
const withFallback = (font: string) => (Platform.OS === 'web' ? `${font}, System` : font);

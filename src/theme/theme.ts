import { Platform } from 'react-native';
import { onceForTheme } from './onceForTheme';
import type { Style } from './styleModule';
import { ThemeManager } from './ThemeManager';

/** Reads one section of the theme. The place that takes the value gives its type. */
export type Theme = {
  /** The value, or nothing: then the style property stays unset. */
  <T>(key: string): T | undefined;
  /**
   * A text of the section: `theme.text('PAGE_TITLE')` takes `COLOR_PAGE_TITLE`, `FONT_SIZE_PAGE_TITLE`…, and the
   * platform's font where the section names none.
   */
  text(name: string): Style;
  /** The same over another style, which stays where the section says nothing: `theme.textOver(base.textLink, 'LINK')`. */
  textOver(style: Style, name: string): Style;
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
  const textOver: Theme['textOver'] = (style, element) => {
    const given = <T>(property: string) => theme<T>(`${property}_${element}`);
    const own = ThemeManager.provideTextStyle({
      color: given('COLOR') ?? given('FONT_COLOR'),
      fontSize: given('FONT_SIZE'),
      fontWeight: given('FONT_WEIGHT'),
      fontFamily: given('FONT_FAMILY'),
    });
    return { ...style, ...own };
  };
  const text: Theme['text'] = element => textOver(plainText(), element);
  const size: Theme['size'] = (keys, compute) => {
    const values = keys.map(key => section[key] ?? ThemeManager.getPlatformValue(name, key));
    return values.every(value => typeof value === 'number') ? compute(...values) : undefined;
  };
  return Object.assign(theme, { text, textOver, size });
}

/** What every text begins with: the font that the brand has for the platform. */
export const plainText = onceForTheme((): Style => ({
  backgroundColor: 'transparent',
  fontFamily: themeOf('MAIN')(Platform.OS === 'ios' ? 'FONT_IOS' : 'FONT_ANDROID'),
}));

const isFont = (key: string) => /^FONT_(FAMILY|IOS|ANDROID)/.test(key);

/** Browsers would show a serif font until the brand's is there. */
const withFallback = (font: string) => (Platform.OS === 'web' ? `${font}, System` : font);

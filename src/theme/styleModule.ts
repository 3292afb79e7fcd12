import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { designConstant, designStyling } from './design';
import { onceForTheme } from './onceForTheme';
import { themeOf, type Theme } from './theme';
import { ThemeManager } from './ThemeManager';

export type Style = ViewStyle & TextStyle & ImageStyle;

/** How a style module hands out single values, for what is drawn on pages of several sections. */
export type StylizeConst = <Value>(key: string) => Value | undefined;

/** The styles of a family of screens, made on first use from one section of the theme. */
export function styleModule<K extends string>(
  sectionName: string,
  build: (theme: Theme) => Record<K, Style>,
) {
  const constants = onceForTheme(() => themeOf(sectionName));
  const sheet = onceForTheme(() => registerStyles(build(constants())));
  return {
    stylize: (key: K): Style =>
      ThemeManager.designMode ? designStyling(key, build, sectionName) : sheet()[key],

    /** A single value of the section, or nothing: `stylizeConst('ICON_CLOSE_NAME')`. */
    stylizeConst: <T>(key: string) =>
      ThemeManager.designMode ? designConstant<T>(key, sectionName) : constants()<T>(key),
  };
}

/**
 * Properties without a value are dropped: on phones they would clear what an earlier style of the same
 * element sets, in browsers they would not.
 */
export function registerStyles<K extends string>(styles: Record<K, Style>): Record<K, Style> {
  const entries = Object.entries<Style>(styles).map(([name, style]) => [
    name,
    Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)),
  ]);
  return StyleSheet.create(Object.fromEntries(entries));
}

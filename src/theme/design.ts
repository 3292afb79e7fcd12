import { ThemeManager, type ResolvedSection } from './ThemeManager';

/** A style made anew from the tables as they are now. */
export function designStyling<K extends string, S>(
  key: K,
  build: (section: ResolvedSection) => Record<K, S>,
  sectionName: string,
): S {
  return build(ThemeManager.getThemeSection(sectionName))[key];
}

/** A theme value as the tables have it now. */
export function designConstant(key: string, sectionName: string) {
  return ThemeManager.getThemeSection(sectionName)[key];
}

import { themeOf, type Theme } from './theme';

/** A style made anew from the tables as they are now. */
export function designStyling<K extends string, S>(
  key: K,
  build: (theme: Theme) => Record<K, S>,
  sectionName: string,
): S {
  return build(themeOf(sectionName))[key];
}

/** A theme value as the tables have it now. */
export const designConstant = <T>(key: string, sectionName: string) => themeOf(sectionName)<T>(key);

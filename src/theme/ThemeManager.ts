import type { TextStyle } from 'react-native';
import type { ThemeSection, ThemeTable, ThemeValue } from './themeTable';

export type ThemeSetup = {
  /** The brands' tables by brand key. */
  tables: Record<string, ThemeTable>;
  /** The brand whose values show where the build's brand has none. */
  defaultTheme: string;
  appTheme: string;
  designMode?: boolean;
};

export type ResolvedSection = Record<string, ThemeValue>;

/** What a brand says of a text. */
export type Lettering = Pick<TextStyle, 'color' | 'fontSize' | 'fontWeight' | 'fontFamily'>;

const platformTheme = 'Tavlero';

/** Serves the sections of the build's brand, laid over the default brand's. */
export class ThemeManager {
  static readonly requiredSection = 'MAIN';
  static designMode = false;
  private static current: ThemeSetup | null = null;

  /** Hands in the tables. The start does this before anything is drawn. */
  static init(setup: ThemeSetup) {
    // A new object each time: what was made from the previous tables is recognised by it.
    this.current = { ...setup };
    this.designMode = setup.designMode ?? false;
  }

  static get setup(): ThemeSetup {
    if (!this.current) throw new Error('ThemeManager.init must run before the theme is used');
    return this.current;
  }

  static get defaultTheme(): ThemeTable | undefined {
    return this.setup.tables[this.setup.defaultTheme];
  }

  static get customTheme(): ThemeTable | undefined {
    return this.setup.tables[this.setup.appTheme];
  }

  static getThemeSection(name: string = this.requiredSection): ResolvedSection {
    return this.checkSectionValues(this.mergeSection(name));
  }

  static mergeSection(name: string): ThemeSection {
    return { ...this.getDefaultSection(name), ...this.getCustomSection(name) };
  }

  static getDefaultSection(name: string): ThemeSection {
    return sectionOf(this.defaultTheme, name);
  }

  static getCustomSection(name: string): ThemeSection {
    return sectionOf(this.customTheme, name);
  }

  /**
   * Replaces references by the values of the brand's own `MAIN`, one level deep. What that `MAIN` lacks
   * is null, even where the default brand has it.
   */
  static checkSectionValues(section: ThemeSection = {}): ResolvedSection {
    const main = sectionOf(this.customTheme ?? this.defaultTheme, this.requiredSection);
    return Object.fromEntries(Object.entries(section).map(([key, value]) => [key, resolve(value, main)]));
  }

  /** The value that the platform's own brand has, the only one with every section; for computed sizes. */
  static getPlatformValue(name: string, key: string): ThemeValue {
    const table = this.setup.tables[platformTheme];
    return resolve(sectionOf(table, name)[key] ?? null, sectionOf(table, this.requiredSection));
  }

  /** The text style without what the brand lacks: laid over a base style, it leaves that one's value. */
  static provideTextStyle(style: { [K in keyof TextStyle]: TextStyle[K] | null } = {}): Lettering {
    return Object.fromEntries(Object.entries(style).filter(([, value]) => value != null));
  }

  /** Replaces whole sections of the build's brand. */
  static overrideTheme(table?: Partial<ThemeTable> | null): ThemeTable | null {
    if (!table || !this.customTheme) return null;
    return Object.assign(this.customTheme, table);
  }
}

function sectionOf(table: ThemeTable | undefined, name: string): ThemeSection {
  const section = table && Object.hasOwn(table, name) ? table[name] : undefined;
  return typeof section === 'object' ? (section as ThemeSection) : {};
}

function resolve(value: ThemeSection[string], main: ThemeSection): ThemeValue {
  if (value === null || typeof value === 'string' || typeof value === 'number') return value;
  const path = typeof value === 'object' && value.path;
  // No brand chains references, so the value found is a plain one.
  return (path && Object.hasOwn(main, path) && (main[path] as ThemeValue)) || null;
}

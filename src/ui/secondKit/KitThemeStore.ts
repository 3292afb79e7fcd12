import type { Style } from '@/theme/styleModule';
import { kitDefaults } from './kitDefaults';

type Section = Record<string, unknown>;
type Styles = Record<string, Style>;

/** The second kit's theme, apart from the brand's and empty until someone hands one in. */
export class KitThemeStore {
  static readonly requiredSection = 'MAIN';
  private static readonly store: Record<string, Section> = {};

  static getThemeSection(name: string = this.requiredSection): Section {
    return this.checkSectionValues(Object.hasOwn(this.store, name) ? this.store[name] : {});
  }

  /** Replaces references into `MAIN` by the values there, and leaves everything else as it is. */
  static checkSectionValues(section: Section = {}): Section {
    const main = this.store[this.requiredSection] ?? {};
    const resolve = (value: unknown) => {
      const isReference = typeof value === 'object' && value !== null && 'path' in value;
      return isReference ? main[String(value.path)] || null : value;
    };
    return Object.fromEntries(Object.entries(section).map(([key, value]) => [key, resolve(value)]));
  }

  static overrideTheme(theme: Record<string, Section>) {
    Object.assign(this.store, theme);
    const main = this.store[this.requiredSection];
    if (!main?.colors) this.store[this.requiredSection] = { ...main, ...kitDefaults };
    return this.store;
  }

  static overrideStyles(overrides: Styles | undefined, base: Styles): Styles {
    if (!overrides) return base;
    const merged = Object.entries(overrides).map(([name, style]) => [name, { ...base[name], ...style }]);
    return { ...base, ...Object.fromEntries(merged) };
  }
}

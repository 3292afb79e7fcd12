/*
 * Goes through the theme of each brand, and once without a brand, to check that the icon names in
 * it lead to glyphs in their sets. `glyphsOf` pairs a name with its set, and `isDrawable` looks
 * the pair up in the font. The theme has to be loaded first, since sections are read from
 * `ThemeManager`.
 */
import { loadTestTheme, type TestBrand } from '@/theme/testTheme';
import { ThemeManager } from '@/theme/ThemeManager';
import { themeTables } from '@brands/shared/themeTables';
import { isIconLib, type IconLib } from '../IconLibs';
import { currentGlyphName } from './glyphNames';
import { iconFonts } from './iconFonts';

/** Where glyphs have no set beside them, screens take it from another key, or know it. */
const setsOfSections: Record<string, IconLib> = {
  CreditCardPage: 'FontAwesomeIcon',
  MarketingMessage: 'FontAwesomeIcon',
  SignUpPage: 'FontAwesomeIcon',
  SocialSecurityNumberPage: 'FontAwesomeIcon',
  Filter: 'MaterialIcon',
  InstantFeedback: 'MaterialIcon',
  NavigationBar: 'MaterialIcon',
  ProductsPage: 'MaterialIcon',
};

function* glyphsOf(sectionName: string) {
  const section = ThemeManager.getThemeSection(sectionName);
  for (const [key, name] of Object.entries(section)) {
    // Takes keys like `ICON_NAME` or `ICON_NAME_ON`, but not one where more letters follow `NAME`
    // directly.
    if (!/ICON.*_NAME(_|$)/.test(key) || typeof name !== 'string') continue;
    const besideIt = section[key.replace('_NAME', '_LIB')] ?? section[key.replace('_NAME', '_LIBRARY')];
    // A set named beside the glyph wins, then an `ios-` or `md-` prefix, then the section's entry
    // above. If all three fail, `lib` is undefined and the glyph counts as not drawable.
    const lib = besideIt ?? (/^(ios|md)-/.test(name) ? 'IonIcon' : setsOfSections[sectionName]);
    yield { place: `${sectionName} ${key}`, lib, name };
  }
}

const isDrawable = (lib: unknown, name: string) =>
  isIconLib(lib) && currentGlyphName(lib, name) in iconFonts.ready(lib, name)!.glyphMap;

it.each<TestBrand | undefined>(['Generic', 'Tavlero', 'Zef', 'Moravel', undefined])(
  'has every glyph that the theme of %s names',
  brand => {
    loadTestTheme(brand);
    const sections = new Set(Object.values(themeTables).flatMap(table => Object.keys(table)));
    const glyphs = [...sections].flatMap(name => [...glyphsOf(name)]);

    // Without this, a pattern that matched no keys would leave an empty list and pass the next
    // check.
    expect(glyphs.length).toBeGreaterThan(40);
    expect(glyphs.filter(({ lib, name }) => !isDrawable(lib, name))).toEqual([]);
  },
);

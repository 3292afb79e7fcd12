/*
 * Fetches icon fonts for browsers and hands them out once their face has loaded. `load` starts a
 * set's fetch or joins the one under way, `fetchFont` puts the result into `fonts`, and `ready`
 * reads it from there. Both entry points go through `setOf`, so they agree on which font holds a
 * glyph.
 */
import { loadFace } from '@/platform/loadFace/loadFace';
import { untilLoaded } from '@/platform/untilLoaded';
import type { IconLib } from '../IconLibs';
import type { IconFont, IconFonts } from './contract';
import { logos } from './logos';

type IconSet = IconLib | 'logos';

/** Scripts of their own: together the sets are larger than the rest of the first page. */
const sets: Record<IconSet, () => Promise<{ default: IconFont }>> = {
  FontAwesomeIcon: () => import('@expo/vector-icons/FontAwesome'),
  FoundationIcon: () => import('@expo/vector-icons/Foundation'),
  EntypoIcon: () => import('@expo/vector-icons/Entypo'),
  EvilIcon: () => import('@expo/vector-icons/EvilIcons'),
  IonIcon: () => import('@expo/vector-icons/Ionicons'),
  MaterialIcon: () => import('@expo/vector-icons/MaterialIcons'),
  OctIcon: () => import('@expo/vector-icons/Octicons'),
  ZocialIcon: () => import('@expo/vector-icons/Zocial'),
  MaterialCommunityIcon: () => import('@expo/vector-icons/MaterialCommunityIcons'),
  SimpleLineIcons: () => import('@expo/vector-icons/SimpleLineIcons'),
  logos: async () => ({ default: logos }),
};

/**
 * `instagram` of `MaterialCommunityIcon` comes from the small logo font, while a name that isn't
 * in its map needs the full set. Other sets keep their own glyph even if it shares a logo's name.
 */
const setOf = (lib: IconLib, glyph: string): IconSet =>
  lib === 'MaterialCommunityIcon' && Object.hasOwn(logos.glyphMap, glyph) ? 'logos' : lib;

const fonts = new Map<IconSet, IconFont>();
const loading = new Map<IconSet, Promise<void>>();

async function fetchFont(set: IconSet) {
  const { default: font } = await sets[set]();
  const family = font.getFontFamily();
  // The font is recorded only after its face has loaded; the other way round, `ready` would offer
  // a font that can't be drawn with yet.
  await loadFace(family, font.font[family]!);
  fonts.set(set, font);
}

export const iconFonts: IconFonts = {
  ready: (lib, glyph) => fonts.get(setOf(lib, glyph)),
  load(lib, glyph) {
    const set = setOf(lib, glyph);
    // The promise stays in the map after it settles, so many icons of one set share a single
    // fetch.
    const started = loading.get(set) ?? untilLoaded(() => fetchFont(set));
    loading.set(set, started);
    return started;
  },
};

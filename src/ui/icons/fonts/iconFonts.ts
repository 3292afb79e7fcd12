/* eslint-disable @typescript-eslint/no-require-imports -- a set's names are read when first needed */
import { isLoaded } from 'expo-font';
import type { IconLib } from '../IconLibs';
import type { IconFont, IconFonts } from './contract';

/**
 * Functions, so that a set's module is only required once `ready` or `load` asks for that set.
 * Later calls get the same module from the cache.
 */
const sets: Record<IconLib, () => { default: IconFont & { loadFont(): Promise<void> } }> = {
  FontAwesomeIcon: () => require('@expo/vector-icons/FontAwesome'),
  FoundationIcon: () => require('@expo/vector-icons/Foundation'),
  EntypoIcon: () => require('@expo/vector-icons/Entypo'),
  EvilIcon: () => require('@expo/vector-icons/EvilIcons'),
  IonIcon: () => require('@expo/vector-icons/Ionicons'),
  MaterialIcon: () => require('@expo/vector-icons/MaterialIcons'),
  OctIcon: () => require('@expo/vector-icons/Octicons'),
  ZocialIcon: () => require('@expo/vector-icons/Zocial'),
  MaterialCommunityIcon: () => require('@expo/vector-icons/MaterialCommunityIcons'),
  SimpleLineIcons: () => require('@expo/vector-icons/SimpleLineIcons'),
};

export const iconFonts: IconFonts = {
  // Asks anew on each call, so the answer changes from undefined to the font once the family is
  // loaded. The glyph plays no part, since each set has a single font here.
  ready(lib) {
    const font = sets[lib]().default;
    return isLoaded(font.getFontFamily()) ? font : undefined;
  },
  load: lib => sets[lib]().default.loadFont(),
};

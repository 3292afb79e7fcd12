import { lateFonts } from '@/theme/lateFonts';
import type { IconLib } from '../IconLibs';
import type { IconFont, IconFonts } from './contract';

/** Scripts of their own: together the sets are larger than the rest of the first page. */
const sets: Record<IconLib, () => Promise<{ default: IconFont }>> = {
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
};

const fonts = new Map<IconLib, IconFont>();
const loading = new Map<IconLib, Promise<void>>();

async function fetchFont(lib: IconLib) {
  try {
    const { default: font } = await sets[lib]();
    await font.loadFont().catch(error => lateFonts([font.getFontFamily()], error));
    fonts.set(lib, font);
  } finally {
    // After a failure the next icon tries again.
    loading.delete(lib);
  }
}

export const iconFonts: IconFonts = {
  ready: lib => fonts.get(lib),
  load(lib) {
    const started = loading.get(lib) ?? fetchFont(lib);
    loading.set(lib, started);
    return started;
  },
};

import { Platform } from 'react-native';
import { loadFace } from '@/platform/loadFace/loadFace';
import { logError } from '@/platform/logError';
import { ThemeManager } from './ThemeManager';

/** The faces behind the font names of the themes. Each serves every weight. Android takes them from `app.config.ts`. */
const faces: Record<string, number> = {
  Akkurat: require('@assets/fonts/HankenGrotesk-Regular.ttf'),
  'Akkurat Light': require('@assets/fonts/HankenGrotesk-Light.ttf'),
  // A light face would be lost in white on a bright accent.
  'HelveticaNeueLTStd-LtCn': require('@assets/fonts/RobotoCondensed-Regular.ttf'),
  'HelveticaNeueLTStd-BdCn': require('@assets/fonts/RobotoCondensed-Bold.ttf'),
  'ROBOTO-regular': require('@assets/fonts/Roboto-Regular.ttf'),
  // Android has its own, in all weights.
  ...(Platform.OS !== 'android' && { Roboto: require('@assets/fonts/Roboto-Regular.ttf') }),
};

/** Loads the fonts of the theme. Words are drawn in another face until then, or where a font can't be had. */
export async function loadFonts() {
  const main = ThemeManager.getThemeSection();
  const names = [main.FONT_IOS, main.FONT_ANDROID, main.FONT_LIGHT, main.FONT_BOLD].map(String);
  const fonts = Object.entries(faces).filter(([name]) => names.includes(name));
  await Promise.all(fonts.map(([name, file]) => loadFace(name, file))).catch(error =>
    logError('Fonts', error),
  );
}

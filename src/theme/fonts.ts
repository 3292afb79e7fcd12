import { FontDisplay, loadAsync } from 'expo-font';
import { reportError } from '@/platform/reportError';
import { ThemeManager } from './ThemeManager';

/** The faces behind the font names of the themes. Each serves every weight. */
const faces: Record<string, number> = {
  Akkurat: require('@assets/fonts/HankenGrotesk-Regular.ttf'),
  'Akkurat Light': require('@assets/fonts/HankenGrotesk-Light.ttf'),
  'HelveticaNeueLTStd-LtCn': require('@assets/fonts/RobotoCondensed-Light.ttf'),
  'HelveticaNeueLTStd-BdCn': require('@assets/fonts/RobotoCondensed-Bold.ttf'),
};

/** Loads the fonts of the theme. */
export async function loadFonts() {
  const main = ThemeManager.getThemeSection();
  const names = [main.FONT_IOS, main.FONT_ANDROID, main.FONT_LIGHT, main.FONT_BOLD].map(String);
  const fonts = Object.entries(faces)
    .filter(([name]) => names.includes(name))
    .map(([name, uri]) => [name, { uri, display: FontDisplay.SWAP }]);

  await loadAsync(Object.fromEntries(fonts)).catch(error => reportError('Fonts', error));
}

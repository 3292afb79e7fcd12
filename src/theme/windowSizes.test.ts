/*
 * Checks the sizes that depend on the window, the platform or both, for shared styles and those of
 * several features. Each test starts from a mocked window of 360 by 640. Styles are cached with
 * the theme, so platform and window have to be set before the theme is loaded and a style is read.
 */
import { Platform, type PlatformIOSStatic } from 'react-native';
import { stylize as profile } from '@/features/account/components/profile/userProfileStyles';
import { stylize as cart } from '@/features/cart/components/shoppingCartStyles';
import { windowSize } from '@/platform/windowSize/windowSize';
import { stylize as form } from '@/ui/form/formStyles';
import { stylize as promoCode } from '@/ui/modals/promoCodeModalStyles';
import { baseStyles } from './baseStyles';
import { isIphoneX } from './isIphoneX';
import { ResponsiveScaler } from './responsive';
import { styles } from './styles';
import { loadTestTheme } from './testTheme';

beforeEach(() => {
  jest.spyOn(windowSize, 'get').mockReturnValue({ width: 360, height: 640 });
});
// Also puts back the platform and `isPad` that `on` replaces.
afterEach(() => {
  jest.restoreAllMocks();
});

/**
 * Loading the theme again makes the cached styles anew, so those built for the previous platform
 * are not reused within a test.
 */
function on(os: 'ios' | 'android', isPad = false) {
  jest.replaceProperty(Platform, 'OS', os as 'ios');
  jest.spyOn(Platform as PlatformIOSStatic, 'isPad', 'get').mockReturnValue(isPad);
  loadTestTheme();
}

it('scales with the window as it was at first', () => {
  const scaler = new ResponsiveScaler();
  // The diagonal of 360 by 640 is about 734.3, so 180 ten-thousandths are 13.2, cut to 13, and 280
  // are 20.56, cut to 20 and not rounded up.
  expect([180, 200, 280].map(size => scaler._responsiveFontSize(size))).toEqual([13, 14, 20]);
  jest.mocked(windowSize.get).mockReturnValue({ width: 640, height: 360 });
  // Still measured on the first window: 640 * 0.1 = 64 and 360 * 0.5 = 180. The turned window
  // would give 36 and 320.
  expect([scaler._responsiveHeight(100), scaler._responsiveWidth(500)]).toEqual([64, 180]);
});

it('knows the phones with a notch', () => {
  on('ios');
  expect([812, 896, 667].map(isIphoneX)).toEqual([true, true, false]);
  on('ios', true);
  expect(isIphoneX(812)).toBe(false);
  on('android');
  expect(isIphoneX(812)).toBe(false);
});

it('gives inputs a height and a line on iOS only', () => {
  on('ios');
  expect(baseStyles().textInput.height).toBe(50);
  expect([styles().borderIOS, form('inputBorderIos')]).toEqual([
    { borderBottomWidth: 1, borderBottomColor: '#020054' },
    { borderBottomWidth: 1, borderBottomColor: '#00ECD8' },
  ]);
  on('android');
  expect(baseStyles().textInput).not.toHaveProperty('height');
  expect([styles().borderIOS, form('inputBorderIos')]).toEqual([{}, {}]);
});

it('computes the sizes of the cart and of the profile picture', () => {
  on('android');
  expect(cart('cartProductIcon')).toMatchObject({ width: 72, height: 70 });
  expect(promoCode('promoCodeInput')).toMatchObject({ fontSize: 28, height: 60 });
  expect(promoCode('promoCodeInputBorder').marginBottom).toBe(15);
  // A quarter of the width of 360, with half of that as radius, which makes the picture a circle.
  expect(profile('userFaceImage')).toEqual({ width: 90, height: 90, borderRadius: 45 });
  on('ios');
  expect(cart('cartProductPlusButton').paddingVertical).toBe(8);
});

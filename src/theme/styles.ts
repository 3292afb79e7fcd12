/*
 * Merges the base styles with fixed layouts for several features and registers them as one sheet.
 * Like `baseStyles`, it is a function whose result is kept until other theme tables are handed in,
 * so callers write `styles().toolbar`. Platform and window size are also read at that moment and
 * then stay as they were. It does not look at design mode, so overrides made there don't reach a
 * sheet that already exists.
 */
import { Platform } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from './baseStyles';
import { onceForTheme } from './onceForTheme';
import { registerStyles, type Style } from './styleModule';

/** Styles that screens of several features share, the base styles among them. */
export const styles = onceForTheme(() => {
  // Plain objects, not registered ones, so they can be spread below. `registerStyles` builds new
  // objects and leaves these untouched.
  const base = baseStyles();
  // Sets the width of the bars and the save button and the size of the scanner. These don't follow
  // a later resize.
  const { width, height } = windowSize.get();
  const isIos = Platform.OS === 'ios';
  // The `Style` annotation keeps 'center' from widening to `string`, which the style types would
  // refuse after a spread.
  const centred: Style = { alignItems: 'center', justifyContent: 'center' };
  // Undefined in a browser, as neither key matches there. `registerStyles` then drops
  // `fontFamily`, and the text keeps the font it would have without it.
  const tabFont = Platform.select({ ios: 'ROBOTO-regular', android: 'sans-serif-regular' });

  // Order matters: `...base` comes first so that a later entry of the same name replaces it.
  // `text` is such a case: here it is the page description at size 14, while `base.text` inside
  // the other entries is still the plain text. Within an entry the last value wins too, so `input`
  // is 50 high whatever `INPUT_HEIGHT_IOS` says. `borderIOS` is an empty style off iOS, so its
  // name can be used on any platform.
  return registerStyles({
    ...base,

    pageContainer: { ...base.fullSize, ...base.primaryBackground },
    pageErrorContainer: { ...base.fullSize, ...base.primaryBackground, justifyContent: 'center' },
    pageErrorText: { ...base.textPageTitle, textAlign: 'center' },
    input: { ...base.textInput, height: 50 },
    button: { ...base.accentBackground, height: 50 },
    buttonText: { ...base.text, ...base.textPageContent },
    disabledButtonColor: { backgroundColor: '#9ba0a5' },
    text: { ...base.textPageDescription, fontSize: 14, backgroundColor: 'transparent' },
    foregroundText: { ...base.text, fontSize: 16 },
    separator: { ...base.separatorBackground, height: 1 },
    separatorTitle: { color: constants.defaultBackground, fontSize: 20, marginBottom: 8, fontWeight: '900' },
    blockHeader: { alignItems: 'center', margin: constants.productsBasicMargin },
    borderIOS: isIos ? { borderBottomWidth: 1, borderBottomColor: constants.defaultBackground } : {},

    toolbar: {
      ...base.accentBackground,
      padding: 0,
      height: 56,
      top: 0,
      left: 0,
      right: 0,
      zIndex: 10000,
    },
    eventsNavbar: { backgroundColor: 'rgba(0, 0, 0, 0)', height: 56 },
    productsNavbar: { position: 'absolute', top: 0, width, height: 56, elevation: 5 },
    sceneView: base.fullSize,
    androidStartProgressBar: { ...base.fullSize, ...centred },
    webView: { ...base.fullSize, ...centred, overflow: 'visible' },
    scannerCreditCardIOS: { ...base.fullSize, justifyContent: 'center', width, height },
    scanContainerIOS: base.fullSize,

    viewPager: base.fullSize,
    viewPagerContainer: base.fullSize,
    viewPagerBar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 50,
      margin: constants.productsBasicMargin,
      borderWidth: 1,
      borderColor: '#fff',
      borderRadius: 5,
      backgroundColor: '#0F0053',
      elevation: 5,
    },
    featureDeliveryItem: { ...base.fullSize, ...centred, height: 48 },
    featureDeliveryItemText: { fontFamily: tabFont, fontSize: 16 },
    productTabsView: { position: 'absolute', width, backgroundColor: '#0F0053', elevation: 4 },
    shopTabLink: {
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: 5,
      paddingHorizontal: 5,
      paddingVertical: 10,
    },
    productCategoryPagerItem: {
      paddingHorizontal: 10,
      paddingVertical: 2,
      borderBottomWidth: 2,
      borderBottomColor: 'transparent',
    },
    productCategoryPagerItemText: { fontFamily: tabFont, fontSize: 20, textAlign: 'center', color: '#fff' },
    cartItemProductNameText: { color: '#000154', fontSize: 18, fontWeight: 'bold', alignSelf: 'flex-start' },

    feedBackContainer: { ...base.fullSize, justifyContent: 'space-between', backgroundColor: 'white' },
    feedBackSaveBtn: { alignSelf: 'center', width, height: 50, borderRadius: 0 },
    submitButtonLoading: {
      position: 'absolute',
      top: -65,
      right: 0,
      bottom: 0,
      left: 0,
      overflow: 'hidden',
      backfaceVisibility: 'hidden',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
      opacity: 1,
    },
  });
});

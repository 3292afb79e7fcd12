/*
 * Holds the storage keys, colours, sizes, icon names, link beginnings and card scanner settings in
 * one object. `as const` makes the values read-only with literal types for the compiler; nothing
 * is frozen at run time. `priceText` takes its decimals and currency sign from here, and
 * `barAction` its icon names, so a change here reaches both. `priceText` first rounds to two
 * decimals by itself, so a higher `priceToFixed` alone brings no finer prices. A changed storage
 * key leaves what a device holds under the old one unread.
 */
import { texts } from '@/core/texts/texts';

/** Fixed values that many screens share. */
export const constants = {
  /** Keys of the device's storage. */
  asyncStorageKeys: {
    lastPickupPoint: 'lastPickupPoint',
    appUnlockKey: 'appUnlockKey',
    deviceToken: 'deviceToken',
    fcmDeviceToken: 'fcmDeviceToken',
    startGuide: 'startGuideReviewed',
    clientToken: 'clientToken',
    userIdToken: 'userIdToken',
    profile: 'profile',
    recommendCodeCreationTime: 'recommendCodeCreationTime',
  },

  fetchHeaders: { accept: 'application/json', contentType: 'application/json' },
  updateRequiredStatus: 426,

  currencySymbol: '€',
  currencyCode: 'EUR',
  priceToFixed: 2,

  appBarMenuBlackBtn: 'ic_menu_white_24dp',
  appBarMenuArrowBtn: 'ic_arrow_back',
  appBarShoppingCart: 'ic_shopping_cart',
  appRefreshOrder: 'ic_refresh_white_36dp',
  appBarClearShoppingCart: 'ic_trash_cart',
  cameraIcon: 'ic_camera_alt_white_36dp',

  drawerWidth: 300,
  productsBasicMargin: 12,
  minimizedViewsHeight: 60,
  MarketingPopupPadding: 24,
  defaultBackground: '#020054',
  buttonBg: '#F60087',

  iphoneXHeight: 812,
  iphoneXSHeight: 812,
  iphoneXRHeight: 896,
  iphoneXMaxHeight: 896,
  iphoneXMargin: 10,

  scannerSeatPrefixTavlero: 'tavlero://seat/',
  scannerSeatPrefixZef: 'feldraven://seat/',
  scannerCreditCardConfig: {
    useCardIOLogo: false,
    hideCardIOLogo: true,
    // A getter, so the text is looked up at each reading and not once when this module loads; a
    // plain property would keep whatever `texts` held at that moment. Copying the object with a
    // spread reads it once and fixes the text.
    get scanInstructions() {
      return texts.scannerCreditCardText;
    },
    scanExpiry: true,
    requireExpiry: true,
    requireCVV: false,
    suppressConfirmation: true,
    suppressManualEntry: true,
    keepStatusBarStyle: true,
  },

  ticketOneTime: 'oneTime',
  ticketSeason: 'season',

  eventFeatureTypes: {
    coreProducts: 'core/products',
    coreWebview: 'core/webview',
    coreEventinfo: 'core/eventinfo',
    coreOpenapp: 'core/openapp',
    coreCoupons: 'core/coupons',
    gameOpeninggoal: 'game/openinggoal',
    eventLineup: 'event/lineup',
    eventPlayers: 'event/players',
    coreTickets: 'core/tickets',
    coreRestaurants: 'core/restaurants',
    coreMerchandise: 'core/merchandise',
    coreAdMob: 'core/admob',
  },

  // The brand's account name follows. The app's link opens where the phone has that app.
  instagramBrowserUrl: 'https://www.instagram.com/',
  instagramDeepLink: 'instagram://user?username=',
  facebookMessengerBrowserUrl: 'https://m.me/',
  facebookMessengerDeepLink: 'https://m.me/',
  facebookBrowserUrl: 'https://www.facebook.com/',
  facebookDeepLink: 'fb://profile/',
  facebookDeepLinkAndroid: 'fb://page/',
} as const;

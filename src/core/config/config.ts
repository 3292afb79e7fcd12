import type { BrandUiConfig, UiConfig } from './UiConfig';

/**
 * The settings of a build. Durations are milliseconds. The server's system settings may add groups
 * of their own at run time: read those through the selectors.
 */
export type Config = {
  // Identity and server
  app: { id: string | undefined; url: string; currency: string; version: number };
  apiUrl: string;
  tavleroApplicationId: string;
  appVersion: number;
  secret: string;
  gcmSenderId: string | undefined;
  iosClientId: string | undefined;
  facebookAuthId: string;
  facebookAuthName: string;

  // Intervals and time-outs
  fetchTimeout: number;
  checkEventOnEndInterval: number;
  updateDataInterval: number;
  updateActiveOrdersInterval: number;
  searchVerifyPnInterval: number;
  couponVisibleTimeout: number;
  clearScratchCouponTimeOut: number;
  /** Seconds. */
  cacheLifeTime: number;
  recommendationExpirationTime: number;
  submitOrderMaxAttempts: number;

  // Theme, texts and brand
  designMode: boolean;
  appDefaultTheme: string;
  appTheme: string;
  languagesStack: string[];
  localization: { locizeAppId: string; locizeLibId: string; defaultLanguage: string; languages: string[] };
  UI_CONFIG: UiConfig;

  // Features
  authEnabled: boolean;
  pagination: boolean;
  cancelOrderEnabled: boolean;
  enablePlayersView: boolean;
  enableCouponsView: boolean;
  enableUserSettings: boolean;
  enablePurchaseFeedback: boolean;
  freetextRating: boolean;
  enableStartGuide: boolean;
  enableRecommendation: boolean;
  unsignedBarAvailable: boolean;
  startPageTabsEnabled: boolean;
  enableOpeningHours: boolean;
  venuesFiltersEnabled: boolean;
  eventsFiltersEnabled: boolean;
  enableScratchCoupons: boolean;
  acceptTermsCheckbox: boolean;
  enableTabbedTickets: boolean;
  paginationDefaultSizeProducts: number;
  readTermsByScroll: boolean;
  /** The share of the terms that counts as read. */
  readTermsScrollOffset: number;

  // Links of the drawer
  enableDrawerProfile: boolean;
  enableDrawerMemberCard: boolean;
  enableDrawerCreditCards: boolean;
  enableDrawerTickets: boolean;
  drawerOrdersLinkEnabled: boolean;
  enableDrawerDiscountAccount: boolean;
  drawerSeatsLinkEnabled: boolean;
  enableDrawerEventInfo: boolean;
  enableDrawerMessages: boolean;
  enableDrawerFeedback: boolean;
  enableDrawerAboutApp: boolean;
  enableDrawerAnalytics: boolean;
  drawerCodesLinkEnabled: boolean;
  enableDrawerSignOut: boolean;

  // Payments
  paymentMethods: { nets: { merchantId: string | undefined; enableNets: boolean; isTestMode: boolean } };
  netsPayEnabled: boolean;
  mobilePayEnabled: boolean;
  enableSiirto?: boolean;
  stripePayEnabled: boolean;
  stripeApplePayEnabled: boolean;
  enablePaymentMethodLogos: boolean;
  /** The exponent and the modulus of the card-encryption key, hexadecimal, joined by "|". */
  adyenEncryptionKey: string;
  enableAfterPay: boolean;
  euroloanPaymentEnabled: boolean;
  mobilePayMerchantId: string;
  verifoneEnabled: boolean;
  stripeManualInputEnabled: boolean;
  stripeAndroidPayEnabled: boolean;
  adyenPaymentEnabled: boolean;
  stripePayApiKey: string;
  stripePayAppleMerchantId: string;
  stripePayAndroidPayApiKey: string;

  // Beacons
  beaconsEnabled: boolean;
  foregroundBeaconsEnabled: boolean;
  /** The regions to range: the JSON text of a list of UUIDs. */
  beacons: string;
  initialBeaconsScanInterval: number;
  frequentBeaconsInterval: number;
  rareBeaconsInterval: number;
  frequentMajorNumber: number;
  rareMajorNumber: number;

  // Analytics and web pages
  enableFirebase: boolean;
  enableFBAnalytics: boolean;
  analyticsPageUrl: string;
  aboutTavleroUrl: string;
  membershipInfoUrl: string;
  /** The page of an app in the store; the app's id follows. */
  appStoreUrl: string;
  appStoreUrlIOS: string;
  /** Where a browser takes the pictures of its maps from: "https://…/{z}/{x}/{y}.png". */
  mapTilesUrl: string;
  adMobUnitId: string;
  adMobUnitIdIOS: string;
};

/**
 * The settings of this build: one record for the life of the app, filled by the first steps of the start.
 * Read it where a value is used, never while a module loads.
 */
export const config = {} as Config;

/** The lower layers: the base record, the build's early settings, and the record of the brand they name. */
export function assembleConfig({
  base,
  override,
  uiConfigs,
}: {
  base: Omit<Config, 'UI_CONFIG'>;
  override?: Partial<Config>;
  uiConfigs: Record<string, BrandUiConfig>;
}) {
  Object.assign(config, base, override);
  config.UI_CONFIG = uiConfigs[config.appTheme || config.appDefaultTheme] as UiConfig;
}

/** The top layer: each of its entries replaces the one below as a whole. */
export function applyBuildConfig(buildConfig: Partial<Config>) {
  Object.assign(config, buildConfig);
}

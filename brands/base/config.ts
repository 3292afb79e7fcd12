/*
 * Builds the lowest layer of a build's settings from the environment and fixed values, leaving
 * `UI_CONFIG` to the brand. `buildConfig` calls it again and lays most of the result over the
 * assembled record, then puts the brand's theme name, languages, application id and addresses on
 * top. It drops `app`, `paymentMethods`, `localization` and `netsPayEnabled` on the way, so a
 * change to one of these reaches the app only through the base layer. A change to `appTheme` or
 * `languagesStack` here gives way to the build's own brand and texts.
 */
import type { BuildEnvironment } from '@/core/config/buildEnvironment';
import type { Config } from '@/core/config/config';
import { DEFAULT_NETWORK_SECRET } from './secret';

/**
 * In milliseconds. `10 * MINUTE` gives 600000, and `48 * 60 * MINUTE` gives 172800000, which is
 * two days. Fields written as bare numbers don't go through it.
 */
const MINUTE = 60_000;

/** The settings that every build starts from. */
export function baseConfig(environment: BuildEnvironment): Omit<Config, 'UI_CONFIG'> {
  // The default keeps `SERVER_URL` a string, so that `replace` below also works when the
  // environment names no server.
  const { SERVER_URL = '', TAVLERO_DOMAIN_REFERENCE: domain, E2E } = environment;
  const webHost = SERVER_URL.replace(/\/user$/, '');

  // Each call makes a new record. `isTestMode` is false only for the exact text 'false': a missing
  // value or 'False' leaves the payments in test mode. `E2E` puts 'e2e-' before the domain, so
  // 'demo' becomes 'e2e-demo'. `beacons` is a list written as JSON text, so it must stay valid
  // JSON when an id is added.
  return {
    // Identity and server
    app: { id: E2E ? `e2e-${domain}` : domain, url: SERVER_URL, currency: 'EUR', version: 3.97 },
    apiUrl: SERVER_URL,
    tavleroApplicationId: 'feldraven',
    appVersion: 3.99,
    secret: environment.NETWORK_SECRET || DEFAULT_NETWORK_SECRET,
    gcmSenderId: environment.GCM_SENDER_ID,
    iosClientId: environment.IOS_CLIENT_ID,
    facebookAuthId: '100000000000000',
    facebookAuthName: 'Feld Raven',

    // Intervals and time-outs
    fetchTimeout: 25000,
    checkEventOnEndInterval: MINUTE,
    updateDataInterval: 10 * MINUTE,
    updateActiveOrdersInterval: 30000,
    searchVerifyPnInterval: 10000,
    couponVisibleTimeout: 2 * MINUTE,
    clearScratchCouponTimeOut: 15000,
    cacheLifeTime: 30,
    recommendationExpirationTime: 48 * 60 * MINUTE,
    submitOrderMaxAttempts: 1,

    // Theme, texts and brand
    designMode: false,
    appDefaultTheme: 'Generic',
    appTheme: 'Zef',
    languagesStack: ['fi'],
    localization: {
      locizeAppId: '421aefd5-1430-4f20-a646-c11a1924f7f4',
      locizeLibId: '178ad5e5-ff57-4804-beeb-631330ace743',
      defaultLanguage: 'fi',
      languages: ['fi', 'en'],
    },

    // Features
    authEnabled: false,
    pagination: true,
    cancelOrderEnabled: false,
    enablePlayersView: false,
    enableCouponsView: true,
    enableUserSettings: false,
    enablePurchaseFeedback: true,
    freetextRating: true,
    enableStartGuide: false,
    enableRecommendation: false,
    unsignedBarAvailable: false,
    startPageTabsEnabled: true,
    enableOpeningHours: true,
    venuesFiltersEnabled: true,
    eventsFiltersEnabled: true,
    enableScratchCoupons: true,
    acceptTermsCheckbox: true,
    enableTabbedTickets: false,
    paginationDefaultSizeProducts: 15,
    readTermsByScroll: true,
    readTermsScrollOffset: 0.75,

    // Links of the drawer
    enableDrawerProfile: true,
    enableDrawerMemberCard: true,
    enableDrawerCreditCards: true,
    enableDrawerTickets: true,
    drawerOrdersLinkEnabled: true,
    enableDrawerDiscountAccount: false,
    drawerSeatsLinkEnabled: true,
    enableDrawerEventInfo: false,
    enableDrawerMessages: false,
    enableDrawerFeedback: true,
    enableDrawerAboutApp: true,
    enableDrawerAnalytics: true,
    drawerCodesLinkEnabled: true,
    enableDrawerSignOut: true,

    // Payments
    paymentMethods: {
      nets: {
        merchantId: environment.NETS_MERCHANT_ID,
        enableNets: true,
        isTestMode: environment.NETS_IS_TEST_MODE !== 'false',
      },
    },
    netsPayEnabled: true,
    mobilePayEnabled: false,
    stripePayEnabled: false,
    stripeApplePayEnabled: false,
    enablePaymentMethodLogos: true,
    adyenEncryptionKey:
      '10001|BA13FC6EBE2CADF01052B997DFDD2240DCA522617ED875BED02A5ACA400A7462E10B9A7EEE9ECE8706A83541EB' +
      '8F0467B617B1F46E9006C01DA8C7C1A9660D5C03806B0C6D275BC45B5950C21485FEA43CEE2FB4BE9B3C554AF7F3218B' +
      '836BD92A953C0018178D0833C384DB398C38B247CC3580B87C35B2239B316F847CCDF2EF4A5200853996F1BEE53CF61A' +
      'B972C6859777C43B5113F39771F89EDD28840F098D8A8C67E3443B166412B37F9589DD8A704F6E6260AC1B2E68974C91' +
      '5FAFA56C6C045A9982F4B6F3B9290BF890F2ABC3282B50117C28365A5A2E8310C33DE9B6E02F30FBAD9A412363E7E881' +
      'DF1AFD83122230DA698C438281C1D9FBEB3E8D',
    enableAfterPay: false,
    euroloanPaymentEnabled: false,
    mobilePayMerchantId: 'APPFI0000000000',
    verifoneEnabled: true,
    stripeManualInputEnabled: false,
    stripeAndroidPayEnabled: false,
    adyenPaymentEnabled: false,
    stripePayApiKey: 'pk_test_000000000000000000000000',
    stripePayAppleMerchantId: 'merchant.test.feldraven.app',
    stripePayAndroidPayApiKey: '',

    // Beacons
    beaconsEnabled: true,
    foregroundBeaconsEnabled: true,
    beacons: '["68957bad-92ce-4b8e-9185-21365775632d","a44a964f-bd9a-4765-9995-976b7ccee104"]',
    initialBeaconsScanInterval: 10000,
    frequentBeaconsInterval: 20000,
    rareBeaconsInterval: 2 * MINUTE,
    frequentMajorNumber: 10,
    rareMajorNumber: 1,

    // Analytics and web pages
    enableFirebase: true,
    enableFBAnalytics: true,
    analyticsPageUrl: `${webHost}/analytiikka`,
    aboutTavleroUrl: `${webHost}/ehdot`,
    membershipInfoUrl: `${webHost}/tasot`,
    appStoreUrl: 'https://play.google.com/store/apps/details?id=',
    appStoreUrlIOS: 'https://apps.apple.com/app/id',
    // Maps are quiet and stay still until a brand names its map server.
    mapTilesUrl: '',
    adMobUnitId: 'ca-app-pub-0000000000000000/0000000000',
    adMobUnitIdIOS: 'ca-app-pub-0000000000000000/0000000001',
  };
}

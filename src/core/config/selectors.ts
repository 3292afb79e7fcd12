import type { SystemSettings } from '@/api/records';
import type { RootState } from '@/core/state/RootState';

export const COUPON_VISIBLE_TIMEOUT = 120000;
export const LOGIN_PAGE_KEY_DEFAULT = 'Auth';
export const FIREBASE_ENABLED_DEFAULT = false;
export const FACEBOOK_ENABLED_DEFAULT = false;
export const ENABLE_PAGINATION_DEFAULT = false;
export const REDIRECT_AFTER_LUNCH_CODE_DEFAULT = 'Home';
export const NETWORK_REQUEST_TIMEOUT = 30000;

/** The build's settings with the server's merged over them. */
export const getAppConfiguration = (state: RootState) => state.app.configuration;
/** None of it is there before the first start data. */
const server = (state: RootState): SystemSettings => getAppConfiguration(state);
const pages = (state: RootState) => server(state).pages ?? {};
const nets = (state: RootState) => getAppConfiguration(state).paymentMethods?.nets;

// The server
export const getApiUrl = (state: RootState) => getAppConfiguration(state).app?.url || '';
export const isTestApi = (state: RootState) => getApiUrl(state).includes('api-test');
export const getApiVersion = (state: RootState) => getAppConfiguration(state).app?.version;
export const getAppId = (state: RootState) => getAppConfiguration(state).app?.id;
export const getNetworkSecret = (state: RootState) => server(state).network?.secret || '';
export const getNetworkRequestTimeout = (state: RootState) =>
  server(state).network?.requestTimeout || NETWORK_REQUEST_TIMEOUT;
export const getConfiguredCacheLifespan = (state: RootState) => server(state).cache?.lifespan;

const noParams: Record<string, unknown> = {};
export const selectStartDataParams = (state: RootState) => server(state).startDataRequest || noParams;

// Pages
export const selectScanPrefix = (state: RootState) => pages(state).Seats?.seatScanPrefix || '';
export const getCouponVisibleTimeout = (state: RootState) =>
  pages(state).CouponDetail?.couponVisibleTimeout || COUPON_VISIBLE_TIMEOUT;
export const getLogInPageKey = (state: RootState) => pages(state).LogIn?.key || LOGIN_PAGE_KEY_DEFAULT;
export const selectStartPage = (state: RootState) => pages(state).StartPage?.key;
export const getRedirectAfterLunchCode = (state: RootState) =>
  pages(state).LunchCodeConfirm?.redirectAfterLunchCode || REDIRECT_AFTER_LUNCH_CODE_DEFAULT;
export const getEnablePagination = (state: RootState) =>
  pages(state).CouponsList?.enablePagination || ENABLE_PAGINATION_DEFAULT;
export const selectEnableOpeningHours = (state: RootState) => pages(state).Venue?.enableOpeningHours;
export const selectEnableFilters = (state: RootState) => pages(state).Venue?.enableFilters;
export const selectVenuePagination = (state: RootState) => pages(state).Venue?.enablePagination;
export const selectTermsOfUseUrl = (state: RootState) => server(state).terms?.termsOfUseUrl;

// Payments and analytics
export const selectNetsMerchantId = (state: RootState) => nets(state)?.merchantId;
export const selectIfNetsInTestMode = (state: RootState) => nets(state)?.isTestMode;
export const getIfFirebaseEnabled = (state: RootState) =>
  server(state).analytics?.enableFirebase || FIREBASE_ENABLED_DEFAULT;
export const getIfFacebookEnabled = (state: RootState) =>
  server(state).analytics?.enableFacebook || FACEBOOK_ENABLED_DEFAULT;

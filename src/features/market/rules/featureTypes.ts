import { constants } from '@/core/helpers/constants';
import { marketFeatureTypes } from './marketFeatureTypes';

const { eventFeatureTypes } = constants;

/** The types of features by their short names. Those that have a page of their own: `core/helpers/featureTypes`. */
export const featureTypes = {
  products: eventFeatureTypes.coreProducts,
  webview: eventFeatureTypes.coreWebview,
  eventinfo: eventFeatureTypes.coreEventinfo,
  openapp: eventFeatureTypes.coreOpenapp,
  coupons: eventFeatureTypes.coreCoupons,
  openinggoal: eventFeatureTypes.gameOpeninggoal,
  lineup: eventFeatureTypes.eventLineup,
  players: eventFeatureTypes.eventPlayers,
  tickets: eventFeatureTypes.coreTickets,
  restaurants: eventFeatureTypes.coreRestaurants,
  merchandise: eventFeatureTypes.coreMerchandise,
  admob: eventFeatureTypes.coreAdMob,
  registerEmail: marketFeatureTypes.CORE_REGISTER_EMAIL,
  pdf: marketFeatureTypes.CORE_PDF_VIEW,
  bill: 'core/orderreceipt',
} as const;

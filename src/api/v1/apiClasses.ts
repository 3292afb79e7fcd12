import { layers } from './machine/layers';

export const {
  Requests: EnduserActionCodesApiRequests,
  Fp: EnduserActionCodesApiFp,
  Factory: EnduserActionCodesApiFactory,
  Api: EnduserActionCodesApi,
} = layers.actionCodes;

export const {
  Requests: EnduserAnalyticsApiRequests,
  Fp: EnduserAnalyticsApiFp,
  Factory: EnduserAnalyticsApiFactory,
  Api: EnduserAnalyticsApi,
} = layers.analytics;

export const {
  Requests: EnduserCampaignApiRequests,
  Fp: EnduserCampaignApiFp,
  Factory: EnduserCampaignApiFactory,
  Api: EnduserCampaignApi,
} = layers.campaign;

export const {
  Requests: EnduserEventsApiRequests,
  Fp: EnduserEventsApiFp,
  Factory: EnduserEventsApiFactory,
  Api: EnduserEventsApi,
} = layers.events;

export const {
  Requests: EnduserFeaturesApiRequests,
  Fp: EnduserFeaturesApiFp,
  Factory: EnduserFeaturesApiFactory,
  Api: EnduserFeaturesApi,
} = layers.features;

export const {
  Requests: EnduserFeedbackApiRequests,
  Fp: EnduserFeedbackApiFp,
  Factory: EnduserFeedbackApiFactory,
  Api: EnduserFeedbackApi,
} = layers.feedback;

export const {
  Requests: EnduserLandingToolsApiRequests,
  Fp: EnduserLandingToolsApiFp,
  Factory: EnduserLandingToolsApiFactory,
  Api: EnduserLandingToolsApi,
} = layers.landingTools;

export const {
  Requests: EnduserMembershipApiRequests,
  Fp: EnduserMembershipApiFp,
  Factory: EnduserMembershipApiFactory,
  Api: EnduserMembershipApi,
} = layers.membership;

export const {
  Requests: EnduserMerchantsApiRequests,
  Fp: EnduserMerchantsApiFp,
  Factory: EnduserMerchantsApiFactory,
  Api: EnduserMerchantsApi,
} = layers.merchants;

export const {
  Requests: EnduserNewsApiRequests,
  Fp: EnduserNewsApiFp,
  Factory: EnduserNewsApiFactory,
  Api: EnduserNewsApi,
} = layers.news;

export const {
  Requests: EnduserPOIsCombinationOfVariousTypesOfItemsApiRequests,
  Fp: EnduserPOIsCombinationOfVariousTypesOfItemsApiFp,
  Factory: EnduserPOIsCombinationOfVariousTypesOfItemsApiFactory,
  Api: EnduserPOIsCombinationOfVariousTypesOfItemsApi,
} = layers.pOIsCombinationOfVariousTypesOfItems;

export const {
  Requests: EnduserPaymentsApiRequests,
  Fp: EnduserPaymentsApiFp,
  Factory: EnduserPaymentsApiFactory,
  Api: EnduserPaymentsApi,
} = layers.payments;

export const {
  Requests: EnduserPositioningEventsApiRequests,
  Fp: EnduserPositioningEventsApiFp,
  Factory: EnduserPositioningEventsApiFactory,
  Api: EnduserPositioningEventsApi,
} = layers.positioningEvents;

export const {
  Requests: EnduserProductsApiRequests,
  Fp: EnduserProductsApiFp,
  Factory: EnduserProductsApiFactory,
  Api: EnduserProductsApi,
} = layers.products;

export const {
  Requests: EnduserProfileApiRequests,
  Fp: EnduserProfileApiFp,
  Factory: EnduserProfileApiFactory,
  Api: EnduserProfileApi,
} = layers.profile;

export const {
  Requests: EnduserPurchaseOrdersApiRequests,
  Fp: EnduserPurchaseOrdersApiFp,
  Factory: EnduserPurchaseOrdersApiFactory,
  Api: EnduserPurchaseOrdersApi,
} = layers.purchaseOrders;

export const {
  Requests: EnduserPushNotificationsApiRequests,
  Fp: EnduserPushNotificationsApiFp,
  Factory: EnduserPushNotificationsApiFactory,
  Api: EnduserPushNotificationsApi,
} = layers.pushNotifications;

export const {
  Requests: EnduserRecommendationsApiRequests,
  Fp: EnduserRecommendationsApiFp,
  Factory: EnduserRecommendationsApiFactory,
  Api: EnduserRecommendationsApi,
} = layers.recommendations;

export const {
  Requests: EnduserSectorsApiRequests,
  Fp: EnduserSectorsApiFp,
  Factory: EnduserSectorsApiFactory,
  Api: EnduserSectorsApi,
} = layers.sectors;

export const {
  Requests: EnduserShoppingCartApiRequests,
  Fp: EnduserShoppingCartApiFp,
  Factory: EnduserShoppingCartApiFactory,
  Api: EnduserShoppingCartApi,
} = layers.shoppingCart;

export const {
  Requests: EnduserStampcardsApiRequests,
  Fp: EnduserStampcardsApiFp,
  Factory: EnduserStampcardsApiFactory,
  Api: EnduserStampcardsApi,
} = layers.stampcards;

export const {
  Requests: EnduserSubjectsApiRequests,
  Fp: EnduserSubjectsApiFp,
  Factory: EnduserSubjectsApiFactory,
  Api: EnduserSubjectsApi,
} = layers.subjects;

export const {
  Requests: EnduserTicketsApiRequests,
  Fp: EnduserTicketsApiFp,
  Factory: EnduserTicketsApiFactory,
  Api: EnduserTicketsApi,
} = layers.tickets;

export const {
  Requests: EnduserVenueConfigurationsApiRequests,
  Fp: EnduserVenueConfigurationsApiFp,
  Factory: EnduserVenueConfigurationsApiFactory,
  Api: EnduserVenueConfigurationsApi,
} = layers.venueConfigurations;

export const {
  Requests: EnduserVenuesApiRequests,
  Fp: EnduserVenuesApiFp,
  Factory: EnduserVenuesApiFactory,
  Api: EnduserVenuesApi,
} = layers.venues;

export const {
  Requests: EnduserWristbandsApiRequests,
  Fp: EnduserWristbandsApiFp,
  Factory: EnduserWristbandsApiFactory,
  Api: EnduserWristbandsApi,
} = layers.wristbands;

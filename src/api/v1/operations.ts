import type { Operation } from './machine/Operation';

/** What the start data are to include. */
const START_DATA_FLAGS = [
  'paginated',
  'events',
  'venues',
  'highlights',
  'coupons',
  'orders',
  'tickets',
  'groupedTickets',
  'ticketedCoupons',
  'messages',
  'starredVenues',
  'stampcards',
  'pointsOfInterest',
] as const;
const PAGING = ['paginationId', 'search', 'start', 'page', 'count'] as const;
const COUPON_FLAGS = [
  'includeConsumed',
  'includePermanent',
  'excludeHighlighted',
  'highlightedOnly',
] as const;
/** With these in its query, an operation makes the server act out a failure. */
const FAIL_FLAGS = ['failOnly', 'failArray', 'failStatus'] as const;
const FAIL_OR_SILENCE_FLAGS = ['failOnly', 'noResponse', 'failArray', 'failStatus'] as const;

/**
 * The platform's end-user API. An operation takes its path's placeholders, then its query, then its body.
 * Names and keys are the server's, with their digits and slips, and some GETs do change things.
 */
export const operations = {
  actionCodes: {
    consumeActionCode: { method: 'PUT', path: '/user/actioncode', query: ['code'] },
    outputThankyou: { method: 'GET', path: '/user/actioncode/assign/thankyou' },
  },
  analytics: {
    getUser: { method: 'GET', path: '/user/analytics/sum' },
  },
  campaign: {
    getCampaignMessage: { method: 'GET', path: '/user/campaigns/messages/{messageId}' },
    getCampaignMessages: { method: 'GET', path: '/user/campaigns/messages', query: PAGING },
    markReadCampaignMessage: { method: 'PUT', path: '/user/campaigns/messages/read', body: true },
    markReadCampaignMessageForId: { method: 'PUT', path: '/user/campaigns/messages/{messageId}/read' },
  },
  events: {
    findEvent: { method: 'GET', path: '/user/findevent', query: ['url'] },
    getEvent: { method: 'GET', path: '/user/events/{id}' },
    getEvents: { method: 'GET', path: '/user/events', query: [...PAGING, 'sortBy'] },
  },
  features: {
    getFeatures: { method: 'GET', path: '/user/events/{eventId}/features' },
  },
  feedback: {
    postFeedback: { method: 'POST', path: '/user/feedback', body: true },
    postRatingForPurchaseOrder: { method: 'POST', path: '/user/rating/purchaseorder', body: true },
  },
  landingTools: {
    landingRecommendation: { method: 'GET', path: '/user/landing/recommendation/{recommendationCode}' },
  },
  membership: {
    cancelMembership: { method: 'DELETE', path: '/user/membership/{id}' },
    consumePromoCode: { method: 'PUT', path: '/user/membership/promocode', query: ['promoCode'] },
    getMembership: { method: 'GET', path: '/user/activemembership' },
    getMembershipProducts: { method: 'GET', path: '/user/membershipproducts' },
    getMemberships: { method: 'GET', path: '/user/memberships' },
    startMembership: { method: 'POST', path: '/user/membership/start', query: FAIL_FLAGS, body: true },
    updateMembership: { method: 'PUT', path: '/user/membership/{id}/update', body: true },
  },
  merchants: {
    getMerchant: { method: 'GET', path: '/user/merchant/{id}' },
  },
  news: {
    getNewsItem: { method: 'GET', path: '/user/news/{id}' },
    getNewsItems: { method: 'GET', path: '/user/news' },
    getNewsItemsForVenue: { method: 'GET', path: '/user/venues/{venueId}/news' },
  },
  pOIsCombinationOfVariousTypesOfItems: {
    getPoi: { method: 'GET', path: '/user/pois/{id}' },
    getPois: { method: 'GET', path: '/user/pois', query: ['search', 'start', 'page', 'count'] },
  },
  payments: {
    completeNetaxeptTransaction: {
      method: 'POST',
      path: '/user/paymentmethods/netaxept/complete/{transactionId}',
      query: ['failOnly'],
    },
    createAdyenPaymentMethod: { method: 'POST', path: '/user/paymentmethods/adyen', body: true },
    createStripePaymentMethod: { method: 'POST', path: '/user/paymentmethods/stripe', body: true },
    generatePaymentPostParameters: {
      method: 'GET',
      path: '/user/paymentmethods/addccpostparameters/{methodCode}',
    },
    getPaymentMethods: { method: 'GET', path: '/user/paymentmethods', query: ['selected'] },
    getPaymentPostParameters: { method: 'GET', path: '/user/paymentmethods/postparameters/{methodCode}' },
    getSubmittedPurchaseOrder: { method: 'GET', path: '/user/paymentmethods/reservation/{orderId}' },
    initAfterPay: {
      method: 'POST',
      path: '/user/paymentmethods/afterpay/init',
      query: ['failOnly'],
      body: true,
    },
    initAfterPayDirect: {
      method: 'POST',
      path: '/user/paymentmethods/afterpaydirect/init',
      query: ['failOnly'],
      body: true,
    },
    initNetaxept: { method: 'POST', path: '/user/paymentmethods/netaxept/init', query: ['rememberMethod'] },
    initNetaxeptAddCard: {
      method: 'POST',
      path: '/user/paymentmethods/netaxept/init/addcard',
      query: ['failOnly', 'rememberMethod'],
    },
    initNetaxeptPayment: {
      method: 'POST',
      path: '/user/paymentmethods/netaxept/init/payment',
      query: ['failOnly'],
      body: true,
    },
    processPaymentReservation: {
      method: 'POST',
      path: '/user/paymentmethods/reserve',
      query: FAIL_OR_SILENCE_FLAGS,
      body: true,
    },
    removePaymentMethod: { method: 'DELETE', path: '/user/paymentmethods/{methodId}' },
    reportError: { method: 'POST', path: '/user/paymentmethods/reporterror', body: true },
    resolveMerchantForNetaxeptPayment: {
      method: 'POST',
      path: '/user/paymentmethods/netaxept/merchantforpayment',
      body: true,
    },
    updatePaymentMethod: { method: 'PUT', path: '/user/paymentmethods/{methodId}', body: true },
  },
  positioningEvents: {
    geoReverseCoordinates: { method: 'GET', path: '/user/positioning/coordinates', query: ['address'] },
    geofenceEvent: { method: 'POST', path: '/user/positioning/geofence/event', body: true },
    geofenceEvents: { method: 'POST', path: '/user/positioning/geofence/events', body: true },
  },
  products: {
    getEventProductData: { method: 'GET', path: '/user/events/{eventId}/productdata' },
    getFeatureProductData: {
      method: 'GET',
      path: '/user/venues/{venueId}/features/{featureId}/productdata',
      query: ['filter_date'],
    },
    getProduct1: { method: 'GET', path: '/user/events/{eventId}/products/{id}' },
    getProductCategories: {
      method: 'GET',
      path: '/user/events/{eventId}/productcategories',
      query: ['type', 'category'],
    },
    getVenueProductData: { method: 'GET', path: '/user/venues/{venueId}/productdata' },
    requestProducts: { method: 'GET', path: '/user/events/{eventId}/products' },
  },
  profile: {
    acceptTerms: { method: 'PUT', path: '/user/profile/acceptterms', body: true },
    checkEmail: { method: 'PUT', path: '/user/checkemail', body: true },
    getAccounts: { method: 'GET', path: '/user/accounts' },
    getDiscountAccounts: { method: 'GET', path: '/user/discountaccounts' },
    getInitialData: { method: 'GET', path: '/user/initialdata', query: START_DATA_FLAGS },
    getLocalization: { method: 'GET', path: '/user/localize', query: ['lang', 'key', 'domain'] },
    getTexts: { method: 'GET', path: '/user/texts' },
    getUserProfile: { method: 'GET', path: '/user/profile', query: ['initialData'] },
    initSession: {
      method: 'PUT',
      path: '/user/initsession',
      query: [
        'events',
        'venues',
        'highlights',
        'coupons',
        'orders',
        'tickets',
        'groupedTickets',
        'ticketedCoupoons',
        'messages',
        'starredVenues',
        'stampcards',
        'pointsOfInterest',
      ],
      body: true,
    },
    registerForReceipt: { method: 'POST', path: '/user/anonymous/registerforreceipt', body: true },
    requestStudentStatusCheck: { method: 'PUT', path: '/user/studentstatus', query: ['systemCode'] },
    resendVerificationEmail: { method: 'GET', path: '/user/resendverification' },
    signIn: { method: 'POST', path: '/user/signin', body: true },
    signOut: { method: 'POST', path: '/user/signout', query: ['removeAccount'] },
    signOutDeprecated: { method: 'GET', path: '/user/signout', query: ['removeAccount'] },
    signUp: { method: 'POST', path: '/user/signup', body: true },
    update: { method: 'PUT', path: '/user/background/{id}/triggered' },
    updateBeacon: { method: 'POST', path: '/user/beacon', body: true },
    updateConsents: { method: 'PUT', path: '/user/profile/consents', body: true },
    updateGeo: { method: 'POST', path: '/user/geo', body: true },
    updateProfile1: { method: 'PUT', path: '/user/profile', body: true },
    updateProfileWithSocialAuth: {
      method: 'PUT',
      path: '/user/profile/socialauth',
      query: ['initialData', ...START_DATA_FLAGS],
      body: true,
    },
    updateSettings: { method: 'PUT', path: '/user/settings', body: true },
    updateUserEvent: { method: 'PUT', path: '/user/profile/eventdata', body: true },
    updateUserSubject: { method: 'PUT', path: '/user/profile/subjectdata', body: true },
    updateUserVenue: { method: 'PUT', path: '/user/profile/venuedata', body: true },
    verifyEmailLink: { method: 'GET', path: '/user/verifyemail', query: ['token'] },
  },
  purchaseOrders: {
    cancelOrder: { method: 'GET', path: '/user/orders/{orderId}/cancel', query: FAIL_FLAGS },
    completeOrder: { method: 'GET', path: '/user/orders/{orderId}/complete', query: FAIL_FLAGS },
    confirmResult: { method: 'POST', path: '/user/orders/trackingcode/clientresult', body: true },
    createPurchaseOrder: { method: 'POST', path: '/user/orders/create', query: FAIL_FLAGS, body: true },
    findTimeSlotsForPurchaseOrder: { method: 'POST', path: '/user/orders/timeslots', body: true },
    geoReverseCoordinatesForDelivery: {
      method: 'POST',
      path: '/user/orders/resolve/deliveryaddress',
      body: true,
    },
    getActiveOrders: { method: 'GET', path: '/user/activeorders' },
    getOrder: { method: 'GET', path: '/user/orders/{orderId}' },
    getOrders: { method: 'GET', path: '/user/orders' },
    getSubmittedPurchaseOrder1: { method: 'GET', path: '/user/orders/submitted/{orderId}' },
    getSubmittedPurchaseOrderByClientTrackingCode: {
      method: 'GET',
      path: '/user/orders/trackingcode/{clientTrackingCode}',
      query: FAIL_OR_SILENCE_FLAGS,
    },
    getUserSession: { method: 'GET', path: '/user/session' },
    initiateSessionPayment: { method: 'POST', path: '/user/session/pay', body: true },
    insertOrder: {
      method: 'POST',
      path: '/user/events/{eventId}/orders',
      query: FAIL_OR_SILENCE_FLAGS,
      body: true,
    },
    orderCheck: { method: 'PUT', path: '/user/session/ordercheck' },
    processPurchaseOrder1: {
      method: 'POST',
      path: '/user/orders/process',
      query: FAIL_OR_SILENCE_FLAGS,
      body: true,
    },
    processShoppingCartPurchaseOrder: {
      method: 'POST',
      path: '/user/orders/shoppingcart/process',
      query: FAIL_OR_SILENCE_FLAGS,
      body: true,
    },
    resetOrdersSession: { method: 'PUT', path: '/user/session/reset' },
    sendReceipt: { method: 'GET', path: '/user/orders/{orderId}/sendReceipt', query: ['email'] },
    validateGeoReverseCoordinatesOnly: {
      method: 'POST',
      path: '/user/orders/validate/deliveryaddress',
      body: true,
    },
    verifyForConfirmationPurchaseOrder: { method: 'POST', path: '/user/orders/verify', body: true },
  },
  pushNotifications: {
    getNewer1: { method: 'GET', path: '/user/pushnotifications', query: ['fromTimestamp'] },
    markReceived1: { method: 'PUT', path: '/user/pushnotifications/{id}/received' },
    sendPN: { method: 'POST', path: '/user/pushnotifications/send', body: true },
  },
  recommendations: {
    initRecommendation: { method: 'GET', path: '/user/recommendation/init' },
    landingRecommendationForCode: {
      method: 'GET',
      path: '/user/recommendation/landing/{recommendationCode}',
    },
    submitRecommendation: { method: 'GET', path: '/user/recommendation/submit/{recommendationCode}' },
    submitReferrer: { method: 'POST', path: '/user/recommendation/referrer', body: true },
  },
  sectors: {
    getSeatmap: { method: 'GET', path: '/user/events/{eventId}/seatmap' },
    getSeatmapForVenue: { method: 'GET', path: '/user/venues/{venueId}/seatmap' },
  },
  shoppingCart: {
    addItem: { method: 'POST', path: '/user/shoppingcart/add_item', body: true },
    create: { method: 'POST', path: '/user/shoppingcart/new', body: true },
    removeItem: { method: 'POST', path: '/user/shoppingcart/remove_item', body: true },
    selectCoupon: { method: 'POST', path: '/user/shoppingcart/select_coupon', body: true },
    selectDeliveryTimeOption: {
      method: 'POST',
      path: '/user/shoppingcart/select_delivery_time_option',
      body: true,
    },
    selectDeliveryTypeOption: {
      method: 'POST',
      path: '/user/shoppingcart/select_delivery_type_option',
      body: true,
    },
    selectOutlet: { method: 'POST', path: '/user/shoppingcart/select_outlet', body: true },
    selectPaymentMethod: { method: 'POST', path: '/user/shoppingcart/select_payment_method', body: true },
    selectPickupTypeOption: {
      method: 'POST',
      path: '/user/shoppingcart/select_pickup_type_option',
      body: true,
    },
    selectSeat: { method: 'POST', path: '/user/shoppingcart/select_seat', body: true },
    updateItem: { method: 'POST', path: '/user/shoppingcart/update_item', body: true },
    validate: { method: 'POST', path: '/user/shoppingcart/validate', body: true },
  },
  stampcards: {
    getStampcard: { method: 'GET', path: '/user/stampcards/{id}' },
    getStampcards1: { method: 'GET', path: '/user/venues/{venueId}/stampcards', query: PAGING },
    getStampcardsForUser1: { method: 'GET', path: '/user/stampcards', query: PAGING },
  },
  subjects: {
    getSubject: { method: 'GET', path: '/user/subjects/{id}' },
    getSubjects: { method: 'GET', path: '/user/subjects', query: PAGING },
  },
  tickets: {
    activateCoupon: { method: 'GET', path: '/user/coupons/{id}/activate', query: ['couponVisibleTimeout'] },
    checkTicket1: { method: 'GET', path: '/user/tickets/{id}/check' },
    consumeCoupon: { method: 'GET', path: '/user/coupons/{id}/consume', query: ['couponVisibleTimeout'] },
    consumeTicket1: { method: 'GET', path: '/user/tickets/{id}/consume', query: ['visibleTimeout'] },
    deleteTicket: { method: 'DELETE', path: '/user/tickets/{id}' },
    generateAztec: { method: 'GET', path: '/user/generator/aztec/{code}', query: ['width', 'height'] },
    getCoupons: { method: 'GET', path: '/user/coupons', query: [...PAGING, ...COUPON_FLAGS] },
    getCouponsForUserForVenue: {
      method: 'GET',
      path: '/user/venues/{venueId}/coupons',
      query: [...PAGING, ...COUPON_FLAGS],
    },
    getEntranceTickets: { method: 'GET', path: '/user/tickets', query: ['ticketedCoupons'] },
    getGroupedTickets: { method: 'GET', path: '/user/tickets/grouped' },
    getGroupedTicketsByCode: { method: 'GET', path: '/user/tickets/grouped/{groupingCode}' },
    getPromoCode: { method: 'GET', path: '/user/promocode', query: ['promoCode'] },
    getTicketedCoupons: { method: 'GET', path: '/user/coupons/ticketed' },
  },
  venueConfigurations: {
    getVenueConfiguration: { method: 'GET', path: '/user/events/{eventId}/venueconfiguration' },
  },
  venues: {
    getVenue1: { method: 'GET', path: '/user/venues/{id}' },
    getVenues: { method: 'GET', path: '/user/venues', query: PAGING },
  },
  wristbands: {
    closeWristband1: { method: 'DELETE', path: '/user/wristbands/{id}' },
    getWristband1: { method: 'GET', path: '/user/wristbands/{id}' },
    getWristbandByCode: { method: 'GET', path: '/user/wristbands/{code}/export' },
    getWristbands: { method: 'GET', path: '/user/wristbands' },
    insertWristband: { method: 'POST', path: '/user/wristbands', body: true },
    updateWristbandForUser: { method: 'PUT', path: '/user/wristbands', body: true },
  },
} as const satisfies Record<string, Record<string, Operation>>;

export type Operations = typeof operations;

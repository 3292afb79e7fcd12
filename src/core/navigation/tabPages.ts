/** The tabs of the four-tab start page: `page` is the index that `setStartPageTab` takes. */
export const tabPages = {
  FrontPageTab: { id: 'FrontPageTab', page: 0 },
  RestaurantsPage: { id: 'RestaurantsPage', page: 1 },
  OffersPage: { id: 'OffersPage', page: 2 },
  EventsPageTab: { id: 'EventsPageTab', page: 3 },
} as const;

import { lazy } from 'react';

// The front page is there without them: they are loaded right after it.

export const VenuesList = lazy(() =>
  import('@/features/catalogue/screens/VenuesList').then(page => ({ default: page.VenuesList })),
);
export const CouponsPage = lazy(() =>
  import('@/features/coupons/screens/CouponsPage').then(page => ({ default: page.CouponsPage })),
);
export const EventsPage = lazy(() =>
  import('@/features/catalogue/screens/EventsPage').then(page => ({ default: page.EventsPage })),
);

import { lazyComponent } from '@/core/helpers/lazyComponent';

// The front page is there without them: they are loaded right after it.

export const VenuesList = lazyComponent(() =>
  import('@/features/catalogue/screens/VenuesList').then(page => page.VenuesList),
);
export const CouponsPage = lazyComponent(() =>
  import('@/features/coupons/screens/CouponsPage').then(page => page.CouponsPage),
);
export const EventsPage = lazyComponent(() =>
  import('@/features/catalogue/screens/EventsPage').then(page => page.EventsPage),
);

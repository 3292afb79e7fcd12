import { _navPages } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { RootState } from '@/core/state/RootState';
import { _showAlertEmailVerifiedByUser } from '@/features/account/navigation/_showAlertEmailVerifiedByUser';

/** Pages for guests with a verified e-mail address. */
export const verifiedUserRoutes = [
  _navPages.RegisterCreditCard,
  _navPages.OpeningGoal,
  _navPages.OpeningGoalPreview,
  _navPages.FeedBackContainer,
  _navPages.RecommendPage,
];

const needsVerifiedGuest = (route: RouteRecord) =>
  verifiedUserRoutes.some(({ title }) => title === route.title) ||
  (route.title === 'FeaturePage' && route.featureType === 'game/openinggoal');

/** Leads a guest without a verified address to the profile instead, and says why. */
export function gateForVerifiedGuests(route: RouteRecord, state: RootState): RouteRecord {
  if (state.user.profile?.emailVerifiedByUser === true || !needsVerifiedGuest(route)) return route;
  _showAlertEmailVerifiedByUser();
  return routeTo('UserProfileContainer');
}

import { _navPages } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { RootState } from '@/core/state/RootState';
import { showAlertEmailVerifiedByUser } from '@/features/account/navigation/showAlertEmailVerifiedByUser';

/** Pages for guests with a verified e-mail address. */
export const verifiedUserRoutes = [
  _navPages.RegisterCreditCard,
  _navPages.OpeningGoal,
  _navPages.OpeningGoalPreview,
  _navPages.FeedBackContainer,
  _navPages.RecommendPage,
];

const needsVerifiedGuest = ({ title, featureType }: RouteRecord) =>
  verifiedUserRoutes.some(route => route.title === title) ||
  (title === _navPages.FeaturePage.title && featureType === 'game/openinggoal');

/** Leads a guest without a verified address to the profile instead, and says why. */
export function gateForVerifiedGuests(route: RouteRecord, state: RootState): RouteRecord {
  if (state.user.profile?.emailVerifiedByUser === true || !needsVerifiedGuest(route)) return route;
  showAlertEmailVerifiedByUser();
  return { ..._navPages.UserProfileContainer };
}

import { Platform } from 'react-native';
import type { Dispatch } from 'redux';
import { createSelector } from 'reselect';
import { config } from '@/core/config/config';
import type { DrawerLinkName } from '@/core/config/UiConfig';
import { _navPages } from '@/core/navigation/_navPages';
import { couponsRoute } from '@/core/navigation/couponsRoute';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import { tabPages } from '@/core/navigation/tabPages';
import { ticketsListRoute } from '@/core/navigation/ticketsListRoute';
import { setStartPageTab } from '@/core/navigation/uiReducer';
import { texts } from '@/core/texts/texts';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { getShareData } from '@/features/account/state/userActions';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { selectActiveOrders } from '@/features/orders/state/orderSelectors';
import { getSeatRoute } from '@/features/seats/rules/getSeatRoute';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { selectVenue } from '@/features/venues/state/venuesSelectors';
import { askToSignOut } from './askToSignOut';
import { checkOnRoute } from './checkOnRoute';

export type DrawerLinkRecord = { title: string; icon: string; separator: boolean; onPress: () => void };
export type DrawerPage = { route: RouteRecord; navigator: Navigator; closeDrawer: () => void };

/** What the entries depend on besides the build's settings. */
export const selectDrawerGuest = createSelector(
  [selectUserProfile, selectCurrentEvent, selectVenue, selectActiveOrders, selectSubmittedRoute],
  (profile, event, venue, orders, seat) => ({ profile, event, venue, orders, seat }),
);
export type DrawerGuest = ReturnType<typeof selectDrawerGuest>;

type Entry = [name: DrawerLinkName, title: string, visible: unknown, onPress: () => void];

/** The entries that the guest sees now, in their order. */
export function drawerLinks(
  { profile, event, venue, orders, seat }: DrawerGuest,
  { route, navigator, closeDrawer }: DrawerPage,
  dispatch: Dispatch,
): DrawerLinkRecord[] {
  const { LINKS } = config.UI_CONFIG.Drawer;
  const { emailVerifiedByUser: verified, termsAccepted, allowManagementView } = profile;
  const seatText = seat.length ? ` (${getSeatRoute(seat)})` : '';

  /** Opens a page, or only closes the drawer where the guest is on it. */
  const open =
    (target: RouteRecord, instead = target) =>
    () =>
      checkOnRoute(route, target, () => navigator.push({ ...instead }), closeDrawer);

  const openProfile = () => {
    const { UserProfileContainer, UserProfilePage, SignInPage } = _navPages;
    const profilePages = [UserProfileContainer, UserProfilePage, SignInPage];
    checkOnRoute(route, profilePages, () => navigator.push(routeTo('UserProfileContainer')), closeDrawer);
  };
  const openCoupons = () => {
    const target = couponsRoute();
    const isThere = target.title === route.title;
    if (isThere) closeDrawer();
    dispatch(setStartPageTab(tabPages.OffersPage.page));
    if (Platform.OS === 'ios' && isThere) navigator.replace(target);
    else if (Platform.OS === 'ios' && config.tavleroApplicationId === 'zef') navigator.resetTo(target);
    else if (!isThere) navigator.push(target);
  };
  const openRecommendations = () => {
    dispatch(getShareData());
    open(_navPages.RecommendPage)();
  };

  const entries: Entry[] = [
    ['profile', texts.profileData, config.enableDrawerProfile, openProfile],
    [
      'memberCard',
      texts.memberCardTitle,
      config.enableDrawerMemberCard,
      open(_navPages.MemberCardPage, verified ? undefined : _navPages.UserProfileContainer),
    ],
    ['couponsPage', texts.couponLink, config.enableCouponsView, openCoupons],
    [
      'creditCards',
      texts.paymentCards,
      config.enableDrawerCreditCards,
      open(routeTo('SelectCreditCard', { listType: 'VIEW_LIST' })),
    ],
    ['tickets', texts.ticket, config.enableDrawerTickets, open(ticketsListRoute())],
    [
      'orders',
      `${texts.myOrders} (${orders.length})`,
      config.drawerOrdersLinkEnabled,
      open(_navPages.OrdersListPage),
    ],
    [
      'discountAccount',
      texts.discountAccountLink,
      config.enableDrawerDiscountAccount,
      open(_navPages.DiscountAccountPage),
    ],
    ['recommendPage', texts.RecommendPageLink, config.enableRecommendation, openRecommendations],
    [
      'seats',
      texts.selectSeat + seatText,
      config.drawerSeatsLinkEnabled && (event || venue),
      open(_navPages.SeatSelectPage),
    ],
    [
      'eventInfo',
      texts.eventInfoPageTitle,
      config.enableDrawerEventInfo && event?.eventInformationUrl,
      open(routeTo('EventInfoPage', { eventInformationUrl: event?.eventInformationUrl })),
    ],
    ['messages', texts.messages, config.enableDrawerMessages, open(_navPages.MarketingMessagesList)],
    ['feedback', texts.givefeedback, config.enableDrawerFeedback, open(_navPages.FeedBackContainer)],
    ['aboutApp', texts.aboutTavlero, config.enableDrawerAboutApp, open(_navPages.AboutTavleroPage)],
    [
      'analytics',
      texts.analyticsPageTitle,
      config.enableDrawerAnalytics && allowManagementView,
      open(_navPages.AnalyticsPage),
    ],
    [
      'codes',
      texts.codesDrawerLink,
      config.drawerCodesLinkEnabled && verified,
      open(_navPages.CodesInputPage),
    ],
    ['signOut', texts.signOutLink, config.enableDrawerSignOut && verified, () => askToSignOut(dispatch)],
  ];

  // Until a known guest has accepted the terms, only these are to be had.
  const withoutTerms: DrawerLinkName[] = ['tickets', 'signOut'];
  const termsOk = !verified || termsAccepted;
  return entries
    .filter(([name, , visible]) => visible && (termsOk || withoutTerms.includes(name)))
    .map(([name, title, , onPress]) => {
      const { icon = '', separator = false } = LINKS[name] ?? {};
      return { title, icon, separator: separator && name !== 'memberCard', onPress };
    });
}

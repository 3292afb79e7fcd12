import type { ComponentType, LazyExoticComponent } from 'react';
import type { ScreenProps } from '@/core/navigation/Navigator';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { UnlockAppPage } from '@/features/session/screens/UnlockAppPage';
import { LoadingPage } from '../start/LoadingPage';
import { ComingPage } from './ComingPage';

type Screen = ComponentType<ScreenProps> | LazyExoticComponent<ComponentType<ScreenProps>>;

/** `FeaturePage` has no screen of its own: see `featurePages`. `Products` serves two of its types. */
export type ScreenName = Exclude<RouteTitle, 'FeaturePage'> | 'Products';

/** The screen of every page, by its title in the route table. */
export const pageRegistry: Record<ScreenName, Screen> = {
  LoadingPage,
  MainPage: ComingPage,
  CartPage: ComingPage,
  EventsPage: ComingPage,
  RegisterCreditCard: ComingPage,
  Products: ComingPage,
  SelectCreditCard: ComingPage,
  OrdersListPage: ComingPage,
  SeatSelectPage: ComingPage,
  OrderDetailsPage: ComingPage,
  UserProfilePage: ComingPage,
  TabbedTicketsPage: ComingPage,
  ScannerPage: ComingPage,
  AboutTavleroPage: ComingPage,
  TermsOfConditionsPage: ComingPage,
  TicketForm: ComingPage,
  TicketView: ComingPage,
  EventInfoPage: ComingPage,
  AnalyticsPage: ComingPage,
  MarketingMessagesList: ComingPage,
  OpeningGoal: ComingPage,
  OpeningGoalPreview: ComingPage,
  NetworkError: ComingPage,
  UpdateRequiredError: ComingPage,
  DiscountAccountPage: ComingPage,
  UserProfileContainer: ComingPage,
  SignInPage: ComingPage,
  EmailSignUp: ComingPage,
  FeedBackContainer: ComingPage,
  SeatScannerPage: ComingPage,
  ShopsContainer: ComingPage,
  ProductsContainer: ComingPage,
  ShopInfoPage: ComingPage,
  MemberCardPage: ComingPage,
  ZefStartPage: ComingPage,
  ZefNewsDetailsPage: ComingPage,
  CouponPage: ComingPage,
  ZefMembershipBuyingPage: ComingPage,
  ZefEventMainPage: ComingPage,
  ZefVenueMainPage: ComingPage,
  ShopInfoWebPage: ComingPage,
  StartPage: ComingPage,
  VerifoneCardPage: ComingPage,
  ZefVenueGalleryPage: ComingPage,
  GroupedEvent: ComingPage,
  RegisterSsnPage: ComingPage,
  RegisterEurolanPage: ComingPage,
  SingleShopPage: ComingPage,
  SettingsPage: ComingPage,
  PlayersSlider: ComingPage,
  CouponsPage: ComingPage,
  CardSettings: ComingPage,
  InstantFeedback: ComingPage,
  RecommendPage: ComingPage,
  PlayersLineUp: ComingPage,
  MarketingMessageDetails: ComingPage,
  CodesInputPage: ComingPage,
  OrderFeedBackPage: ComingPage,
  StripeCardPage: ComingPage,
  MoravelStartPage: ComingPage,
  StampCardsPage: ComingPage,
  StampCardDetailsPage: ComingPage,
  PurchasedOrderResultPage: ComingPage,
  GoogleMapPage: ComingPage,
  UnlockAppPage,
  TicketsPage: ComingPage,
  NewTermsAcceptance: ComingPage,
  SiirtoPurchasing: ComingPage,
};

/** The screens of a `FeaturePage`, by the feature's type. */
const featurePages: Record<string, Screen> = {
  'core/restaurants': pageRegistry.Products,
  'core/merchandise': pageRegistry.Products,
  'core/eventinfo': pageRegistry.EventInfoPage,
  'core/webview': pageRegistry.EventInfoPage,
};

export function findScreen({ title, featureType }: RouteRecord): Screen | undefined {
  if (Object.hasOwn(pageRegistry, title)) return pageRegistry[title as ScreenName];
  return featureType && Object.hasOwn(featurePages, featureType) ? featurePages[featureType] : undefined;
}

import type { ComponentType } from 'react';
import type { ScreenProps } from '@/core/navigation/Navigator';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { EventsPage } from '@/features/events/screens/EventsPage';
import { GoogleMapPage } from '@/features/events/screens/GoogleMapPage';
import { GroupedEvent } from '@/features/events/screens/GroupedEvent';
import { MainPage } from '@/features/events/screens/MainPage';
import { ZefEventMainPage } from '@/features/events/screens/ZefEventMainPage';
import { ZefVenueGalleryPage } from '@/features/venues/screens/ZefVenueGalleryPage';
import { ZefVenueMainPage } from '@/features/venues/screens/ZefVenueMainPage';
import { ZefStartPage } from '@/features/home/screens/ZefStartPage';
import { ZefNewsDetailsPage } from '@/features/news/screens/ZefNewsDetailsPage';
import { NetworkError } from '@/features/session/screens/NetworkError';
import { UnlockAppPage } from '@/features/session/screens/UnlockAppPage';
import { UpdateRequiredError } from '@/features/session/screens/UpdateRequiredError';
import { AboutTavleroPage } from '@/features/webPages/screens/AboutTavleroPage';
import { AnalyticsPage } from '@/features/webPages/screens/AnalyticsPage';
import { EventInfoPage } from '@/features/webPages/screens/EventInfoPage';
import { LoadingPage } from '../start/LoadingPage';
import { ComingPage } from './ComingPage';

type Screen = ComponentType<ScreenProps>;

/** `FeaturePage` has no screen of its own: see `featurePages`. `Products` serves two of its types. */
export type ScreenName = Exclude<RouteTitle, 'FeaturePage'> | 'Products';

/** The screen of every page, by its title in the route table. */
export const pageRegistry: Record<ScreenName, Screen> = {
  LoadingPage,
  MainPage,
  CartPage: ComingPage,
  EventsPage,
  RegisterCreditCard: ComingPage,
  Products: ComingPage,
  SelectCreditCard: ComingPage,
  OrdersListPage: ComingPage,
  SeatSelectPage: ComingPage,
  OrderDetailsPage: ComingPage,
  UserProfilePage: ComingPage,
  TabbedTicketsPage: ComingPage,
  ScannerPage: ComingPage,
  AboutTavleroPage,
  TermsOfConditionsPage: ComingPage,
  TicketForm: ComingPage,
  TicketView: ComingPage,
  EventInfoPage,
  AnalyticsPage,
  MarketingMessagesList: ComingPage,
  OpeningGoal: ComingPage,
  OpeningGoalPreview: ComingPage,
  NetworkError,
  UpdateRequiredError,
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
  ZefStartPage,
  ZefNewsDetailsPage,
  CouponPage: ComingPage,
  ZefMembershipBuyingPage: ComingPage,
  ZefEventMainPage,
  ZefVenueMainPage,
  ShopInfoWebPage: ComingPage,
  StartPage: ComingPage,
  VerifoneCardPage: ComingPage,
  ZefVenueGalleryPage,
  GroupedEvent,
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
  GoogleMapPage,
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

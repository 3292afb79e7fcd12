import type { ComponentType } from 'react';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { DiscountAccountPage } from '@/features/account/screens/DiscountAccountPage';
import { RecommendPage } from '@/features/account/screens/RecommendPage';
import { SettingsPage } from '@/features/account/screens/SettingsPage';
import { UserProfilePage } from '@/features/account/screens/UserProfilePage';
import { SiirtoPurchasing } from '@/features/bankPayment/screens/SiirtoPurchasing';
import { StripeCardPage } from '@/features/cardEntry/screens/StripeCardPage';
import { VerifoneCardPage } from '@/features/cardEntry/screens/VerifoneCardPage';
import { CartPage } from '@/features/cart/screens/CartPage';
import { CodesInputPage } from '@/features/codes/screens/CodesInputPage';
import { CouponPage } from '@/features/coupons/screens/CouponPage';
import { CouponsPage } from '@/features/coupons/screens/CouponsPage';
import { GoogleMapPage } from '@/features/events/screens/GoogleMapPage';
import { GroupedEvent } from '@/features/events/screens/GroupedEvent';
import { MainPage } from '@/features/events/screens/MainPage';
import { ZefEventMainPage } from '@/features/events/screens/ZefEventMainPage';
import { NetworkError } from '@/features/failedStart/screens/NetworkError';
import { UnlockAppPage } from '@/features/failedStart/screens/UnlockAppPage';
import { UpdateRequiredError } from '@/features/failedStart/screens/UpdateRequiredError';
import { EventsStartPage } from '@/features/home/screens/EventsStartPage';
import { MoravelStartPage } from '@/features/home/screens/MoravelStartPage';
import { StartPage } from '@/features/home/screens/StartPage';
import { ZefStartPage } from '@/features/home/screens/ZefStartPage';
import { RegisterEurolanPage } from '@/features/invoice/screens/RegisterEurolanPage';
import { RegisterSsnPage } from '@/features/invoice/screens/RegisterSsnPage';
import { OpeningGoal } from '@/features/matchday/screens/OpeningGoal';
import { OpeningGoalPreview } from '@/features/matchday/screens/OpeningGoalPreview';
import { PlayersLineUp } from '@/features/matchday/screens/PlayersLineUp';
import { PlayersSlider } from '@/features/matchday/screens/PlayersSlider';
import { MemberCardPage } from '@/features/membership/screens/MemberCardPage';
import { ZefMembershipBuyingPage } from '@/features/membership/screens/ZefMembershipBuyingPage';
import { MarketingMessageDetails } from '@/features/messages/screens/MarketingMessageDetails';
import { MarketingMessagesList } from '@/features/messages/screens/MarketingMessagesList';
import { ZefNewsDetailsPage } from '@/features/news/screens/ZefNewsDetailsPage';
import { FeedBackContainer } from '@/features/orders/screens/FeedBackContainer';
import { InstantFeedback } from '@/features/orders/screens/InstantFeedback';
import { OrderDetailsPage } from '@/features/orders/screens/OrderDetailsPage';
import { OrderFeedBackPage } from '@/features/orders/screens/OrderFeedBackPage';
import { OrdersListPage } from '@/features/orders/screens/OrdersListPage';
import { PurchasedOrderResultPage } from '@/features/orders/screens/PurchasedOrderResultPage';
import { CardSettings } from '@/features/payments/screens/CardSettings';
import { RegisterCreditCard } from '@/features/payments/screens/RegisterCreditCard';
import { SelectCreditCard } from '@/features/payments/screens/SelectCreditCard';
import { Products } from '@/features/restaurants/screens/Products';
import { SeatScannerPage } from '@/features/seats/screens/SeatScannerPage';
import { SeatSelectPage } from '@/features/seats/screens/SeatSelectPage';
import { ProductsContainer } from '@/features/shops/screens/ProductsContainer';
import { ShopInfoPage } from '@/features/shops/screens/ShopInfoPage';
import { ShopInfoWebPage } from '@/features/shops/screens/ShopInfoWebPage';
import { ShopsContainer } from '@/features/shops/screens/ShopsContainer';
import { SingleShopPage } from '@/features/shops/screens/SingleShopPage';
import { EmailSignUp } from '@/features/signIn/screens/EmailSignUp';
import { NewTermsAcceptance } from '@/features/signIn/screens/NewTermsAcceptance';
import { SignInPage } from '@/features/signIn/screens/SignInPage';
import { TermsOfConditionsPage } from '@/features/signIn/screens/TermsOfConditionsPage';
import { UserProfileContainer } from '@/features/signIn/screens/UserProfileContainer';
import { StampCardDetailsPage } from '@/features/stampCards/screens/StampCardDetailsPage';
import { StampCardsPage } from '@/features/stampCards/screens/StampCardsPage';
import { ScannerPage } from '@/features/tickets/screens/ScannerPage';
import { TabbedTicketsPage } from '@/features/tickets/screens/TabbedTicketsPage';
import { TicketForm } from '@/features/tickets/screens/TicketForm';
import { TicketsPage } from '@/features/tickets/screens/TicketsPage';
import { TicketView } from '@/features/tickets/screens/TicketView';
import { ZefVenueGalleryPage } from '@/features/venues/screens/ZefVenueGalleryPage';
import { ZefVenueMainPage } from '@/features/venues/screens/ZefVenueMainPage';
import { AboutTavleroPage } from '@/features/webPages/screens/AboutTavleroPage';
import { AnalyticsPage } from '@/features/webPages/screens/AnalyticsPage';
import { EventInfoPage } from '@/features/webPages/screens/EventInfoPage';
import { LoadingPage } from '../start/LoadingPage';

type Screen<Title extends RouteTitle = RouteTitle> = ComponentType<ScreenProps<Title>>;

/** `FeaturePage` has no screen of its own: see `featurePages`. `Products` serves two of its types. */
type Screens = { [Title in Exclude<RouteTitle, 'FeaturePage'>]: Screen<Title> } & {
  Products: Screen<'FeaturePage'>;
};

/** The screen of every page, by its title in the route table. Each has to take the route of that title. */
export const pageRegistry: Screens = {
  LoadingPage,

  // account
  UserProfilePage,
  SettingsPage,
  RecommendPage,
  DiscountAccountPage,

  // bankPayment
  SiirtoPurchasing,

  // cardEntry
  StripeCardPage,
  VerifoneCardPage,

  // cart
  CartPage,

  // codes
  CodesInputPage,

  // coupons
  CouponsPage,
  CouponPage,

  // events
  MainPage,
  ZefEventMainPage,
  GroupedEvent,
  GoogleMapPage,

  // home
  EventsPage: EventsStartPage,
  ZefStartPage,
  StartPage,
  MoravelStartPage,

  // invoice
  RegisterSsnPage,
  RegisterEurolanPage,

  // matchday
  OpeningGoal,
  OpeningGoalPreview,
  PlayersLineUp,
  PlayersSlider,

  // membership
  MemberCardPage,
  ZefMembershipBuyingPage,

  // messages
  MarketingMessagesList,
  MarketingMessageDetails,

  // news
  ZefNewsDetailsPage,

  // orders
  OrdersListPage,
  OrderDetailsPage,
  PurchasedOrderResultPage,
  OrderFeedBackPage,
  FeedBackContainer,
  InstantFeedback,

  // payments
  SelectCreditCard,
  CardSettings,
  RegisterCreditCard,

  // restaurants
  Products,

  // seats
  SeatSelectPage,
  SeatScannerPage,

  // session
  NetworkError,
  UnlockAppPage,
  UpdateRequiredError,

  // shops
  ShopsContainer,
  ProductsContainer,
  SingleShopPage,
  ShopInfoPage,
  ShopInfoWebPage,

  // signIn
  EmailSignUp,
  NewTermsAcceptance,
  SignInPage,
  TermsOfConditionsPage,
  UserProfileContainer,

  // stampCards
  StampCardsPage,
  StampCardDetailsPage,

  // tickets
  TicketsPage,
  TabbedTicketsPage,
  TicketView,
  TicketForm,
  ScannerPage,

  // venues
  ZefVenueMainPage,
  ZefVenueGalleryPage,

  // webPages
  AboutTavleroPage,
  AnalyticsPage,
  EventInfoPage,
};

/** The screens of a `FeaturePage`, by the feature's type. */
const featurePages: Record<string, Screen<'FeaturePage'>> = {
  'core/restaurants': pageRegistry.Products,
  'core/merchandise': pageRegistry.Products,
  'core/eventinfo': EventInfoPage,
  'core/webview': EventInfoPage,
};

/** The screen for this very route: the table above has checked that it takes it. */
export function findScreen(route: RouteRecord): Screen | undefined;
export function findScreen(route: RouteRecord): unknown {
  if (route.title !== 'FeaturePage') return pageRegistry[route.title];
  return Object.hasOwn(featurePages, route.featureType) ? featurePages[route.featureType] : undefined;
}

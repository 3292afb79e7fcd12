/*
 * Says how to reach each page of the app, as lists of steps that work on any `Stage`. The table is
 * keyed by `RouteTitle`, and an entry is one opening or a list with at least one, for pages that
 * are worth seeing in several states. Openings without `alone` share a running app with others, so
 * what they change on the server or in the cart can outlast them. Those with `alone` may set up
 * the server before they launch, which is how the loading, locked and failing states come about.
 */
import type { EventRecord, NewsRecord, TicketRecord, VenueRecord } from '../../src/api/records';
import type { TestBuild } from '../../src/app/developers/testBuild';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import {
  atCart,
  atMatch,
  follow,
  inShop,
  inTurn,
  launch,
  MATCH,
  NO_GREETING,
  open,
  press,
  reach,
  see,
  started,
  tellServer,
  withRecord,
  type Step,
} from './steps';

/**
 * For an opening with `alone`, `visitEveryPage` lays its `build` over that of the run. In German,
 * { brand: 'Zef', languagesStack: ['de'] } and { brand: 'Tavlero' } make { brand: 'Tavlero',
 * languagesStack: ['de'] }, so the language stays unless the opening names its own. `deadEnd` and
 * `blank` are more than notes: `everyPage.spec.ts` then demands that very fault, so a reason that
 * no longer holds makes the page fail.
 */
export type Opening = {
  /** From the start page of the regular customer, with an empty cart. */
  steps: Step[];
  /** Tells several views of one page apart. */
  view?: string;
  /** It gets a device and a world of its own, and launches the app itself. So must one that leaves a window open. */
  alone?: { build?: TestBuild; account?: string | null };
  /** The page that takes its place at once. */
  leadsTo?: RouteTitle;
  /** Why the guest can't leave it, where that is meant. */
  deadEnd?: string;
  /** Why there is nothing on it, where that is meant. */
  blank?: string;
};

/**
 * Like `view` and `alone`, it gives a plain object, so an entry can spread it and add what the
 * helper doesn't take, as `InstantFeedback` adds `blank`.
 */
const by = (...steps: Step[]): Opening => ({ steps });
const view = (name: string, ...steps: Step[]): Opening => ({ view: name, steps });
/**
 * The setting comes first even where there is nothing to set: `{}` still marks the opening as one
 * that gets its own app, with the build of the run and no account named. The steps have to launch
 * or open the app themselves.
 */
const alone = (setting: Opening['alone'], ...steps: Step[]): Opening => ({ alone: setting, steps });

/**
 * Null is not the same as leaving the account out: `visitEveryPage` hands `prepare` null here, but
 * undefined for a setting such as `{}`.
 */
const NEW_GUEST = { account: null };

/**
 * Has to stand before the step that opens a scanner, so that the permission is there by the time
 * the page wants the camera.
 */
const cameraOn: Step = stage => stage.allowCamera();
/**
 * The venue is fetched when the step runs, not when the table is built. That is why the second
 * opening of `ZefVenueMainPage` can send `NO_GREETING` first: the record that it then opens the
 * page with is read after the change. The other opening leaves the greeting in place, and is alone
 * because its window stays open.
 */
const atVenue = withRecord<VenueRecord>('/venues/ravintola-halla', nextVenue =>
  open('ZefVenueMainPage', { nextVenue }),
);
/**
 * The tabs are views of one page, so the start page is opened only if another is in front. Opening
 * it regardless would lay a second one over the first. Without a route the title is undefined,
 * which counts as another page.
 */
const atHome: Step = async ({ store, open }) => {
  const title = await store.read(state => state.routerReducer.get('route')?.title);
  if (title !== 'ZefStartPage') await open('ZefStartPage');
};
/**
 * Three openings begin here, and two of them go on by pressing something in the list.
 */
const atCards = open('SelectCreditCard', { listType: 'VIEW_LIST' });
/**
 * `inShop` ends by waiting for `ProductsContainer`, so the second press comes after the shop has
 * opened. The pattern minds capitals: `/^GRILLI KIDE/` doesn't match a button named "Grilli Kide",
 * the spelling by which the shop was chosen in the list before.
 */
const atShopInfo = inTurn(inShop('Grilli Kide'), press(/^GRILLI KIDE/));

/** A way to every page of the route table, with what a guest would have on it. The compiler asks for a new page's. */
export const openings: Record<RouteTitle, Opening | [Opening, ...Opening[]]> = {
  // The start
  LoadingPage: {
    ...alone({}, tellServer('POST', '/next', { path: '/initialdata', delayMs: 60_000 }), launch),
    deadEnd: 'It leaves by itself.',
  },
  NetworkError: alone({}, tellServer('POST', '/down', { on: true }), launch),
  UnlockAppPage: {
    ...alone({}, tellServer('POST', '/lock', { key: 'avain' }), launch),
    deadEnd: 'Only the key leads on.',
  },
  UpdateRequiredError: {
    ...alone({}, tellServer('POST', '/update', { on: true }), launch),
    deadEnd: 'Only the update leads on.',
  },
  NewTermsAcceptance: alone({ account: 'ehdot@esimerkki.test' }, launch),

  // Home
  ZefStartPage: [
    by(atHome, press('Etusivu', 'tab')),
    view('tab2', atHome, press('Ravintolat', 'tab')),
    view('tab3', atHome, press('Edut', 'tab')),
    view('tab4', atHome, press('Tapahtumat', 'tab')),
    { ...alone({ build: { brand: 'Zef' } }, started, press('Valikko')), view: 'drawer' },
  ],
  StartPage: alone({ build: { brand: 'Tavlero' } }, launch),
  MoravelStartPage: alone({ build: { brand: 'Moravel' } }, launch),
  EventsPage: alone({ build: { brand: 'Generic' } }, launch),
  ZefNewsDetailsPage: by(
    withRecord<NewsRecord>('/news/uutinen-jaa', highlight => open('ZefNewsDetailsPage', { highlight })),
  ),
  // The list asks for none by itself.
  MarketingMessagesList: by(open('MarketingMessagesList'), press('Yritä uudelleen'), see('Uusi ruokalista')),
  MarketingMessageDetails: by(open('MarketingMessageDetails', { messageId: 'viesti-ruokalista' })),

  // Events and venues
  MainPage: by(atMatch),
  ZefEventMainPage: {
    ...by(withRecord<EventRecord>(`/events/${MATCH}`, nextEvent => open('ZefEventMainPage', { nextEvent }))),
    blank: 'A place for a brand’s own event page, which no brand has.',
  },
  GroupedEvent: by(follow('event/pikkukaupungin-revyy')),
  GoogleMapPage: by(atMatch, open('GoogleMapPage')),
  EventInfoPage: by(atMatch, press('Hyvä tietää')),
  ZefVenueMainPage: [
    { ...alone({}, atVenue, see('Lohikeittotorstai')), view: 'greeting' },
    by(tellServer('PATCH', '/venues/ravintola-halla', NO_GREETING), atVenue),
  ],
  ZefVenueGalleryPage: by(
    withRecord<VenueRecord>('/venues/ravintola-halla', ({ pictures }) =>
      open('ZefVenueGalleryPage', { gallery: pictures }),
    ),
  ),

  // Shops and seats
  ShopsContainer: by(atMatch, press('Nouda tiskiltä')),
  ProductsContainer: [
    by(inShop('Tiski 1')),
    {
      ...alone({}, started, inShop('Tiski 1'), stage => stage.pressIn('Makkara'), see('Sinappi')),
      view: 'options',
    },
  ],
  ShopInfoPage: by(atShopInfo),
  ShopInfoWebPage: by(atShopInfo, press(/./, 'link')),
  SingleShopPage: by(open('SingleShopPage')),
  FeaturePage: [
    view('restaurants', atMatch, press('Hallin ravintolat')),
    view('merchandise', atMatch, press('Fanituotteet')),
  ],
  SeatSelectPage: by(atMatch, open('SeatSelectPage')),
  SeatScannerPage: by(atMatch, cameraOn, open('SeatScannerPage')),

  // The cart and orders
  CartPage: by(atCart),
  PurchasedOrderResultPage: alone(
    {},
    tellServer('POST', '/order-reply', {
      redirectView: 'messageonly',
      title: 'Hyvää peliä',
      description: 'Annoksesi ovat kohta valmiit.',
    }),
    started,
    atCart,
    press(/^Tilaa:/),
    press('Kyllä'),
    stage => stage.fill('Turvakoodi', '123'),
    press(/^Maksa /),
  ),
  SiirtoPurchasing: alone(
    {},
    started,
    tellServer('PATCH', '/paymentmethods/kortti-visa', { methodCode: 'nordeasiirto' }),
    atCart,
    see(/^Tilaa:/),
    stage => stage.run('payAtBank()'),
  ),
  OrdersListPage: by(open('OrdersListPage')),
  OrderDetailsPage: [
    by(open('OrderDetailsPage', { orderId: 'tilaus-nouto', isActiveOrder: true })),
    view('ended', open('OrdersListPage'), press('NÄYTÄ AIEMMAT TILAUKSET'), press('Ravintola Halla')),
  ],
  OrderFeedBackPage: by(open('OrderFeedBackPage', { orderId: 'tilaus-visa' })),
  FeedBackContainer: by(open('FeedBackContainer'), see('Erittäin tyytyväinen')),
  InstantFeedback: {
    ...by(open('InstantFeedback')),
    blank: 'Nothing leads here: the block draws only for a page that hands it an order.',
  },

  // Ways to pay
  SelectCreditCard: by(atCards),
  CardSettings: by(atCards, press(/^Kortin asetukset: Visa/)),
  RegisterCreditCard: by(atCards, press('Lisää uusi kortti')),
  StripeCardPage: by(open('StripeCardPage', { paymentMethod: 'stripe' })),
  VerifoneCardPage: by(open('VerifoneCardPage')),
  RegisterSsnPage: by(open('RegisterSsnPage')),
  RegisterEurolanPage: by(open('RegisterEurolanPage')),

  // The account
  SignInPage: alone(NEW_GUEST, open('SignInPage')),
  EmailSignUp: alone(NEW_GUEST, open('EmailSignUp')),
  TermsOfConditionsPage: alone(NEW_GUEST, open('TermsOfConditionsPage')),
  UserProfileContainer: {
    ...by(stage => stage.run(`openPage('UserProfileContainer')`)),
    leadsTo: 'UserProfilePage',
  },
  UserProfilePage: by(open('UserProfilePage')),
  SettingsPage: by(open('SettingsPage')),
  RecommendPage: alone({ build: { enableRecommendation: true } }, open('RecommendPage')),
  DiscountAccountPage: by(open('DiscountAccountPage')),
  AboutTavleroPage: by(open('AboutTavleroPage')),
  AnalyticsPage: by(open('AnalyticsPage')),

  // What a guest shows and redeems
  TicketsPage: by(open('TicketsPage')),
  TabbedTicketsPage: by(open('TabbedTicketsPage')),
  TicketView: by(open('TicketsPage'), press(/Suvi-illan konsertti/)),
  TicketForm: by(
    withRecord<TicketRecord>('/tickets/lippu-konsertti', ticket => open('TicketForm', { ticket })),
  ),
  ScannerPage: by(cameraOn, open('ScannerPage')),
  CouponsPage: by(open('CouponsPage')),
  CouponPage: by(open('CouponsPage'), press(/Kahvi kaverille/)),
  CodesInputPage: by(open('CodesInputPage')),
  MemberCardPage: by(open('MemberCardPage')),
  ZefMembershipBuyingPage: by(open('ZefMembershipBuyingPage')),
  StampCardsPage: by(open('StampCardsPage')),
  StampCardDetailsPage: by(open('StampCardDetailsPage', { stampCardId: 'leimat-kahvi' })),

  // The match
  OpeningGoal: by(atMatch, press('Arvaa avausmaali')),
  OpeningGoalPreview: alone(
    {},
    started,
    atMatch,
    press('Arvaa avausmaali'),
    reach('OpeningGoal'),
    // iOS shows no unit.
    stage => stage.pressText(/^2( min)?$/),
    press(/, 188 cm, 87 kg, C/),
    press('Tallenna'),
  ),
  PlayersLineUp: by(atMatch, press('Kokoonpanot')),
  PlayersSlider: by(atMatch, press('Pelaajakortit')),
};

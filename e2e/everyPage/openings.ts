import type { EventRecord, NewsRecord, TicketRecord, VenueRecord } from '../../src/api/records';
import type { TestBuild } from '../../src/app/developers/testBuild';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import { storeOf } from '../support';
import { holdBeforeCamera } from '../support/cameraFilm';
import {
  atCart,
  atMatch,
  follow,
  inFront,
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

const by = (...steps: Step[]): Opening => ({ steps });
const view = (name: string, ...steps: Step[]): Opening => ({ view: name, steps });
const alone = (setting: Opening['alone'], ...steps: Step[]): Opening => ({ alone: setting, steps });

const NEW_GUEST = { account: null };

const tab =
  (index: number): Step =>
  ({ page }) =>
    page.getByRole('tab').nth(index).click();
const cameraOn: Step = async ({ page }) => {
  await holdBeforeCamera();
  await page.context().grantPermissions(['camera']);
};
const atVenue = withRecord<VenueRecord>('/venues/ravintola-halla', nextVenue =>
  open('ZefVenueMainPage', { nextVenue }),
);
const atHome: Step = async stage => {
  const title = await storeOf(stage.page).read(state => state.routerReducer.get('route')?.title);
  if (title !== 'ZefStartPage') await open('ZefStartPage')(stage);
};
const buySausage: Step = ({ page }) =>
  page.getByRole('group', { name: 'Makkara', exact: true }).and(inFront(page)).getByRole('button').click();
// They grow into view after a second.
const facesAreUp: Step = ({ page }) => page.getByRole('button', { name: 'Erittäin tyytyväinen' }).waitFor();
const atCards = open('SelectCreditCard', { listType: 'VIEW_LIST' });
const atShopInfo = inTurn(inShop('Grilli Kide'), press(/^GRILLI KIDE/));

/** A way to every page of the route table, with what a guest would have on it. The compiler asks for a new page's. */
export const openings: Record<RouteTitle, Opening | [Opening, ...Opening[]]> = {
  // The start
  LoadingPage: {
    ...alone({}, ({ page }) => page.route('**/user/initialdata*', () => {}), launch),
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
    by(atHome, tab(0)),
    view('tab2', atHome, tab(1)),
    view('tab3', atHome, tab(2)),
    view('tab4', atHome, tab(3)),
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
    { ...alone({}, started, inShop('Tiski 1'), buySausage, see('Sinappi')), view: 'options' },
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
    ({ page }) => page.getByLabel('Turvakoodi').fill('123'),
    press(/^Maksa /),
  ),
  SiirtoPurchasing: alone(
    {},
    started,
    tellServer('PATCH', '/paymentmethods/kortti-visa', { methodCode: 'nordeasiirto' }),
    atCart,
    see(/^Tilaa:/),
    ({ page }) => page.evaluate('payAtBank()'),
  ),
  OrdersListPage: by(open('OrdersListPage')),
  OrderDetailsPage: [
    by(open('OrderDetailsPage', { orderId: 'tilaus-nouto', isActiveOrder: true })),
    view('ended', open('OrdersListPage'), press('NÄYTÄ AIEMMAT TILAUKSET'), press('Ravintola Halla')),
  ],
  OrderFeedBackPage: by(open('OrderFeedBackPage', { orderId: 'tilaus-visa' })),
  FeedBackContainer: by(open('FeedBackContainer'), facesAreUp),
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
    ...by(({ page }) => page.evaluate(`openPage('UserProfileContainer')`)),
    leadsTo: 'UserProfilePage',
  },
  UserProfilePage: by(open('UserProfilePage')),
  SettingsPage: by(open('SettingsPage')),
  RecommendPage: alone(
    { build: { enableRecommendation: true } },
    started,
    press('Valikko'),
    press('Suosittelut'),
  ),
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
    ({ page }) => page.getByText('2 min', { exact: true }).click(),
    press(/, 188 cm, 87 kg, C/),
    press('Tallenna'),
  ),
  PlayersLineUp: by(atMatch, press('Kokoonpanot')),
  PlayersSlider: by(atMatch, press('Pelaajakortit')),
};

/**
 * The records of the platform's server, as they travel. The app and the demo server share them.
 * Times are milliseconds since the epoch, prices are euros, ids are texts unless said otherwise.
 */

/** Of what the server may as well count as name. */
export type Id = string | number;

// ---------------------------------------------------------------- catalogue

/** A page of a list. Pages count from 0; `pageSize` is never 0. */
export type PagedListResponse<Item> = {
  items?: Item[] | null;
  pageSize: number;
  pageCount: number;
  filters?: ListFilter[] | null;
};

export type ListFilter = {
  id: string;
  name?: string;
  multiSelect?: boolean;
  options?: { id: string; name: string; description?: string }[] | null;
};

/** `target` says where a feature leads: a delivery type, a web address, or JSON text. */
export type FeatureRecord = {
  id: string;
  name?: string;
  shortDescription?: string;
  icon?: string;
  type: string;
  target?: string | null;
  options?: { deliveryType?: string } | null;
};

export type DeliveryTimeOption = {
  id: string;
  name: string;
  description?: string;
  value?: string | number;
  defaultItem?: boolean;
  acceptedDeliveryTypes?: string[] | null;
};

/** What an event and a venue have in common: both can be what a guest is shopping at. */
export type DataSourceRecord = {
  id: string;
  name?: string;
  shortDescription?: string;
  longDescription?: string;
  imageUrl?: string | null;
  geoLatitude?: number | string | null;
  geoLongitude?: number | string | null;
  starred?: boolean;
  published?: boolean;
  highlighted?: boolean;
  features?: FeatureRecord[] | null;
  eventInformationUrl?: string | null;
  popupMarketingTitle?: string | null;
  popupMarketingText?: string | null;
  facebookId?: string | null;
  instagramId?: string | null;
  facebookMessengerId?: string | null;
  deliveryFee?: number;
  pickupFee?: number;
  homeDeliveryFee?: number;
  deliveryTimeOptions?: DeliveryTimeOption[] | null;
};

export type EventRecord = DataSourceRecord & {
  startTime?: number;
  endTime?: number | null;
  venue?: Pick<VenueRecord, 'id' | 'name' | 'geoLatitude' | 'geoLongitude'> | null;
  groupedEvents?: EventRecord[] | null;
  groupingEvent?: { id: string } | null;
  firstPageMarketingText?: string | null;
  priceText?: string | null;
  ageLimitText?: string | null;
  venueLinkEnabled?: boolean;
};

export type VenueRecord = DataSourceRecord & {
  streetAddress?: string;
  postalCode?: string;
  city?: string;
  openingHours?: OpeningHoursRecord | null;
  contacts?: VenueContact[] | null;
  pictures?: { imageUrl: string; thumbnailUrl?: string; shortDescription?: string }[] | null;
  events?: EventRecord[] | null;
  groupingName?: string;
  /** "bar, food" */
  tags?: string;
};

export type VenueContact = {
  name?: string;
  email?: string;
  phone?: string;
  streetAddress?: string;
  postalCode?: string;
  city?: string;
};

export type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';

type OpeningSpan = { hours: number; minutes: number; durationMinutes: number; open: boolean };
export type OpeningPeriod = OpeningSpan & { weekdayName: Weekday };
export type OpeningException = OpeningSpan & { date: string; description?: string };

/** In UTC; weeks begin on Monday. An exception replaces the periods of its date ("YYYY-MM-DD"). */
export type OpeningHoursRecord = {
  periods?: OpeningPeriod[] | null;
  exceptions?: OpeningException[] | null;
  openByDefault?: boolean;
  description?: string;
};

/** A counter or kitchen that sells products, with one delivery type. */
export type ShopRecord = {
  id: string;
  name?: string;
  deliveryType?: string;
  products?: string[] | null;
  minimumOrderSum?: number;
  pickupPoint?: string | null;
  disabledPaymentMethods?: string[] | null;
  imageUrl?: string | null;
  shortDescription?: string;
  longDescription?: string;
  description?: string;
  openingHours?: OpeningHoursRecord | null;
  infoUrl?: string | null;
  mapImageUrl?: string | null;
  /** "0.5/0.5": the shop's place on its map picture, as shares of width and height. */
  mapImageCoordinates?: string | null;
};

/** The one choice that a product offers. */
export type ProductOption = {
  name: string;
  linkName?: string;
  multiSelect?: boolean;
  optionValues?: (string | null)[] | null;
  items?: OptionItem[] | null;
};

/** An option as the bill knows it: with a price. */
export type OptionItem = { id?: string; name: string; price?: number; defaultOption?: boolean };

export type ProductRecord = {
  id: string;
  name: string;
  price: number;
  category?: string | null;
  shortDescription?: string;
  longDescription?: string;
  imageUrl?: string | null;
  /** 0 or absent: sold out, and not shown. */
  stockCount?: number;
  published?: boolean;
  openingHours?: OpeningHoursRecord | null;
  allowMembershipDiscounts?: boolean;
  options?: ProductOption | null;
  optionsList?: { name: string; items?: OptionItem[] | null }[] | null;
  merchantId?: string;
  /** "food,drink" */
  tags?: string | null;
  productDate?: string;
  productTime?: string;
  purchaseDetails?: string;
};

/** The products of an event or a venue, and the shops behind each of its product features. */
export type ProductDataResponse = {
  products?: ProductRecord[] | null;
  features?: { featureId: string; feature?: FeatureRecord; categories?: ShopRecord[] | null }[] | null;
};

/** Levels nested by label ("A" → "12" → values); the last level holds labels and ranges like "1-20". */
export type SeatMap = {
  levelCodes?: string[] | null;
  levelNames?: string[] | null;
  values?: Record<string, SeatMapNode>;
};
/** Ranges stand for numbers; every other label is a text. */
export type SeatValue = string | number;
export type SeatMapNode = { sortIndex?: number; values?: string[] } & { [label: string]: unknown };

// ---------------------------------------------------------------- guest

export type DiscountAccount = {
  currencyCode: string;
  currencySymbol?: string;
  balance: number;
  runningNumber?: number;
};

export type UserProfile = {
  id: string;
  email: string | null;
  emailVerifiedByUser?: boolean;
  signedIn?: boolean;
  firstName?: string | null;
  lastName?: string | null;
  phone?: string | null;
  phoneCountryCode?: string | null;
  streetAddress?: string | null;
  postalCode?: string | null;
  city?: string | null;
  country?: string | null;
  gender?: 'male' | 'female' | '' | null;
  birthYear?: number | null;
  /** 1 to 12 */
  birthMonth?: number | null;
  birthDayOfMonth?: number | null;
  language?: string | null;
  allowMarketing?: boolean;
  allowMarketingByEmail?: boolean;
  allowMarketingBySMS?: boolean;
  allowMarketingByPush?: boolean;
  emailReceiptDisabled?: boolean;
  businessUnitName?: string | null;
  termsAccepted?: boolean;
  currentTermsVersion?: number | string;
  referrerRegistered?: boolean;
  imageUrl?: string | null;
  allowManagementView?: boolean;
  discountAccount?: DiscountAccount[] | null;
  membership?: MembershipRecord | null;
  studentStatus?: { student?: boolean; studentStatusExpired?: boolean } | null;
};

/** The server's settings; each section replaces the app's section of that name as a whole. */
export type SystemSettings = {
  network?: { secret?: string; requestTimeout?: number };
  cache?: { lifespan?: number };
  startDataRequest?: Record<string, unknown>;
  terms?: { termsOfUseUrl?: string };
  analytics?: { enableFirebase?: boolean; enableFacebook?: boolean };
  pages?: {
    Seats?: { seatScanPrefix?: string };
    CouponDetail?: { couponVisibleTimeout?: number };
    CouponsList?: { enablePagination?: boolean };
    LogIn?: { key?: string };
    LunchCodeConfirm?: { redirectAfterLunchCode?: string };
    StartPage?: { key?: string };
    Venue?: { enableOpeningHours?: boolean; enableFilters?: boolean; enablePagination?: boolean };
  };
  languagesStack?: string[];
  designMode?: boolean;
  [section: string]: unknown;
};

export type HighlightRecord =
  | { type: 'event'; target: EventRecord }
  | { type: 'venue'; target: VenueRecord }
  | { type: 'news'; target: NewsRecord }
  | { type: 'coupon'; target: CouponRecord }
  | { type: 'stampcard'; target: StampCardRecord };

/** What the app gets at its start. */
export type StartData = {
  user: UserProfile;
  systemSettings?: SystemSettings;
  preload?: { images?: { url: string; mandatory?: boolean }[] | null } | null;
  paymentMethods?: PaymentMethod[] | null;
  events?: PagedListResponse<EventRecord> | null;
  venues?: PagedListResponse<VenueRecord> | null;
  coupons?: PagedListResponse<CouponRecord> | null;
  stampcards?: PagedListResponse<StampCardRecord> | null;
  starredVenues?: VenueRecord[] | null;
  tickets?: TicketRecord[] | null;
  activeOrders?: OrderRecord[] | null;
  highlights?: HighlightRecord[] | null;
};

// ---------------------------------------------------------------- orders and payments

export type OrderStatusCode =
  | 'submitted'
  | 'payed'
  | 'received'
  | 'accepted'
  | 'preparing'
  | 'prepared'
  | 'ready'
  | 'indelivery'
  | 'completed'
  | 'rejected'
  | 'refunded';

export type OrderStatus = { code: OrderStatusCode; timestamp: number; etaMinutes?: number };

export type SelectedOption = { optionName: string; optionValue?: string; optionValues?: string[] };

export type OrderItem = {
  productId: string;
  productName: string;
  price: number;
  count?: number;
  selectedOptions?: SelectedOption[] | null;
  /** Upper case. */
  deliveryCategory?: string;
  /** The shop's id. */
  productCategoryId?: string;
};

export type OrderDelivery = {
  type: 'seat' | 'pickup' | 'virtual';
  price: number;
  pickupPoint?: string | null;
  seat?: { levelNames: string[]; levelValues: (SeatValue | null)[]; name?: string } | null;
};

export type SubmitOrderPayload = {
  trackingCode: number | string;
  creationTime: number;
  paymentMethod?: { id?: string | null; transactionId?: string } | null;
  items: OrderItem[];
  delivery: OrderDelivery;
  promoCode?: string | null;
  deliveryTimeId?: string | null;
  transactionId?: string;
  event?: { id: string };
  venue?: { id: string };
};

export type OrderRecord = {
  id: string;
  creationTime: number;
  /** Also the content of the order's QR code. */
  verificationCode?: Id;
  orderNumber?: number | string;
  originalTotalPrice: number;
  deliveryPrice: number;
  /** In the order in which they were sent: the app merges them by position. */
  items: OrderItem[];
  delivery: OrderDelivery;
  paymentMethod?: { methodName?: string } | null;
  event?: { id: string; name: string } | null;
  venue?: { id: string; name: string } | null;
  /** Newest first, never empty. */
  statuses: OrderStatus[];
  userRating?: number | null;
  /** A payment outside the app is still open. */
  purchasePending?: boolean;
  /** Opens the app in which it is paid. */
  deepLinkUrl?: string;
  /** What is to be paid there. */
  totalPrice?: number;
  discountAccount?: DiscountAccount[] | null;
};

export type RedirectView = 'default' | 'messageonly' | 'orderdetails' | 'orderlist';

export type SubmitOrderReply = {
  submittedOrder: OrderRecord;
  redirectView?: RedirectView;
  title?: string;
  description?: string;
};

/** A discount that the server offers for an order. */
export type OfferedDiscount = { type?: string; couponId?: string; available?: boolean; amount?: number };

/** What the server says of an order before it is sent. */
export type VerifyReply = {
  deliveryFee?: number;
  discounts?: OfferedDiscount[] | null;
  timeEstimates?: { preparingTime?: number; defaultPreparingTime?: number };
};

export type DeliveryAddress = {
  streetAddress: string;
  addressDetails: string;
  leaveAtDoor: boolean;
  notes: string;
  contactPhone: string;
  postalCode: string;
  city: string;
};
export type ResolvedAddress = { geoLatitude?: number; geoLongitude?: number; formattedAddress?: string };

/** What tells one of the server's carts from another. Without an outlet its id is "". */
export type CartKeys = Record<'merchantId' | 'venueId' | 'featureId' | 'userId' | 'outletId', string>;
export type CartItem = { id: string; productId: string; count?: number };
export type CartDeliveryType = {
  id: string;
  name: string;
  type: string;
  description?: string;
  selected?: boolean;
};
export type CartCoupon = {
  id: string;
  originalCouponId?: string;
  name?: string;
  shortDescription?: string;
  discountPercent?: number;
  discountPrice?: number;
  discountText?: string;
  available?: boolean;
  selected?: boolean;
  imageUrl?: string | null;
};

/** A cart that the server keeps and prices. It has more fields, which go back as they came. */
export type ShoppingCart = CartKeys & {
  id: string;
  items?: CartItem[] | null;
  coupons?: CartCoupon[] | null;
  paymentMethods?: PaymentMethod[] | null;
  delivery?: { deliveryTypes?: CartDeliveryType[] | null };
  recommendedProductIds?: string[] | null;
  totalPriceWithDiscounts: number;
  additional?: unknown;
};

export type PaymentMethod = {
  id: string;
  methodCode: string;
  methodName?: string;
  /** Ends in the card's last four digits. */
  title?: string;
  cardName?: string;
  default?: boolean;
  expiryMonth?: number | string;
  expiryYear?: number | string;
  data?: { methodName?: string; expiryMonth?: number | string; expiryYear?: number | string };
  selected?: boolean;
};

/** One of the four discounts is set. */
export type PromoCodeRecord = {
  code: string;
  itemDiscountPrice?: number;
  itemDiscountPercent?: number;
  totalDiscountPrice?: number;
  totalDiscountPercent?: number;
};

// ---------------------------------------------------------------- tickets, coupons, stamps, membership

/** The look that coupons, tickets and stamp cards share. */
type CardLook = {
  imageUrl?: string | null;
  barcode?: string | null;
  backsideText?: string | null;
  backgroundImageUrl?: string | null;
  backgroundColor?: string | null;
  lottieFile?: string | null;
};

export type CouponRecord = CardLook & {
  id: string;
  /** As a rule the same as `id`. */
  couponId?: string;
  name: string;
  shortDescription?: string;
  longDescription?: string;
  /** "onetime": can be consumed. */
  type?: string;
  releaseTime?: number | null;
  expirationTime?: number | null;
  consumeTime?: number | null;
  consumed?: boolean;
  highlighted?: boolean;
  discountPrice?: number;
  discountPercent?: number;
  /** The discount is for the products with one of these tags, in lower case. */
  productFilteringTagsArray?: string[] | null;
  acceptableMerchantIds?: string[] | null;
  sortingCategory?: string;
  scratchable?: boolean;
  scratchTitle?: string | null;
  sharingAllowed?: boolean;
  sharing?: { shareTitle?: string; linkUrl?: string } | null;
  cardFrontsideBackgroundColor?: string | null;
  cardFrontsideBackgroundImageUrl?: string | null;
  cardBacksideBackgroundColor?: string | null;
  cardBacksideBackgroundImageUrl?: string | null;
};

export type TicketRecord = CardLook & {
  id: Id;
  ticketCode: string;
  name?: string;
  seasonTicket?: boolean;
  shortDescription?: string;
  verificationNumber?: string | number | null;
  editable?: boolean;
  consumable?: boolean;
  consumed?: boolean;
  consumeTime?: number | null;
  confirmationTitle?: string | null;
  confirmationText?: string | null;
  highlighted?: boolean;
};

export type StampCardRecord = CardLook & {
  id: string;
  name: string;
  shortDescription?: string;
  stampCount: number;
  maxCount: number;
};

export type MembershipRecord = {
  id: string;
  /** 10, 20 … 70 */
  memberLevel: number;
  /** "YYYY-MM-DD" */
  endDateString?: string | null;
  barcode?: string | null;
  levelDescription?: string | null;
  backgroundColor?: string | null;
  backgroundImageUrl?: string | null;
  recurringActive?: boolean;
  paymentMethod?: PaymentMethod | null;
  discountPercent?: number;
};

export type MembershipProductRecord = {
  id: string;
  name: string;
  shortDescription?: string;
  billingPeriodInMonths: number;
  price: number;
  disabled?: boolean;
  disabledText?: string | null;
};

export type ActionCodeResult = {
  type: 'discount' | 'recommendation' | 'membership';
  response?: { description?: string };
  discount?: PromoCodeRecord;
  membership?: MembershipRecord;
};

// ---------------------------------------------------------------- news, messages, match day

export type NewsRecord = {
  id: string;
  highlighted?: boolean;
  publishTime?: number;
  title: string;
  shortDescription?: string;
  fullText?: string;
  imageUrl?: string | null;
};

export type CampaignMessage = {
  id: Id;
  /** The same as `id`. */
  campaignId: Id;
  title: string;
  text?: string;
  creationTime?: number;
  /** 0: endless. */
  validityEnd?: number;
  html?: string | null;
  htmlUrl?: string | null;
  messageRead?: boolean;
};

export type LineupPlayer = {
  id: string;
  teamId: string;
  number?: number;
  name: string;
  /** MV, VL, KH, OL, VP, OP */
  role?: string;
  line?: number;
  height?: number | null;
  weight?: number | null;
  birthDate?: string | null;
  hand?: string | null;
  captain?: boolean;
  assistant?: boolean;
  assistantCaptain?: boolean;
  injured?: boolean;
  imageUrl?: string | null;
};

export type LineupTeam = { id: string; teamName: string };

export type OpeningGoalGuess = { minutes: number; seconds: number; playerId: string };

export type OpeningGoalData = {
  players: LineupPlayer[];
  guess: OpeningGoalGuess | null;
  sponsorHtml?: string | null;
  callToActionUrl?: string | null;
  sponsorTitle?: string | null;
  sponsorText?: string | null;
  callToActionText?: string | null;
};

/** What a push message carries under its key `tavlero`. */
export type PushType =
  | 'orderstatus'
  | 'updateproducts'
  | 'marketingmessage'
  | 'discountaccount'
  | 'profileupdated'
  | 'updatecoupons'
  | 'updatetickets'
  | 'updateticketedcoupons'
  | 'updatestamps'
  | 'updatesubmittedorder'
  | 'neworders';

export type PushPayload = {
  type: PushType;
  pnId: string;
  popupTitle?: string;
  popupSubtitle?: string;
  message?: string;
  /** Whether an app in front shows the message in an alert. */
  alert?: boolean;
  /** The app's own notification of a new order has no `timestamp`. */
  orderStatus?: Omit<OrderStatus, 'timestamp'> & {
    orderId: string;
    verificationCode?: Id;
    timestamp?: number;
  };
  marketingMessage?: { id: string; campaignId: string; validityEnd?: number };
  stampCardId?: string;
  discountAccount?: DiscountAccount[] | null;
  purchaseOrderId?: string;
};

export type Notice = { data: { tavlero: PushPayload } };

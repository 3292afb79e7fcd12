import type { UserProfile } from '@/api/records';

/** A misspelt field would be saved under a name that no server knows. */
type ProfileField = keyof UserProfile;

type FormEntryBase = {
  style?: string;
  placeholder?: string;
  underlineColorAndroid?: string;
  placeholderTextColor?: string;
  keyboardAppearance?: 'dark';
  returnKeyType?: 'next';
  validators?: 'required'[];
};

export type ProfileTextInput = FormEntryBase & {
  type: 'TextInput';
  id: ProfileField;
  value: ProfileField;
  keyboardType: 'default' | 'email-address' | 'numeric';
  defaultValue: string;
};
export type ProfileSwitch = {
  type: 'Switch';
  id: ProfileField;
  value: ProfileField;
  label: string;
  defaultValue: boolean;
};
export type ProfileLink = { type: 'Link'; id: string; linkTextKey: string; linkDescriptionKey: string };
export type ProfileDatePicker = FormEntryBase & {
  type: 'DatePicker';
  id: ProfileField[];
  defaultValue: string[];
};
export type ProfileRadioButtons = {
  type: 'RadioButtons';
  id: ProfileField;
  buttons: { value: string; label: string }[];
  defaultValue: string;
};

/** A control of the profile form. Texts and colours are named by their keys. */
export type ProfileFormEntry =
  ProfileTextInput | ProfileSwitch | ProfileLink | ProfileDatePicker | ProfileRadioButtons;

export type DrawerLinkName =
  | 'profile'
  | 'memberCard'
  | 'couponsPage'
  | 'creditCards'
  | 'tickets'
  | 'orders'
  | 'discountAccount'
  | 'recommendPage'
  | 'seats'
  | 'eventInfo'
  | 'messages'
  | 'feedback'
  | 'aboutApp'
  | 'analytics'
  | 'codes'
  | 'signOut';

export type DrawerLink = { icon: string; separator?: boolean; toPage?: string; visible?: boolean };

/** The pages that a brand can choose from. Their openers are checked against each of them. */
type StartPageTitle = 'EventsPage' | 'StartPage' | 'ZefStartPage' | 'MoravelStartPage' | 'SingleShopPage';
type EventPageTitle = 'MainPage' | 'ZefEventMainPage' | 'GroupedEvent';

/** One character of a personal identity number: typed, or fixed when disabled. */
export type SsnCell = { keyboardType: 'default' | 'numeric'; value: string; disabled: boolean };

/** What differs between brands besides colours, fonts and sizes. */
export type UiConfig = {
  StartPage: {
    id: StartPageTitle;
    logo: string;
    loading_bg: string;
    listAnimation?: boolean;
    eventsListTabId?: number;
  };
  UserProfilePage: { INPUTS_CONFIG: ProfileFormEntry[] };
  Drawer: {
    LINKS: Partial<Record<DrawerLinkName, DrawerLink>> & {
      couponsPage?: { toPage?: 'CouponsPage' | StartPageTitle };
    };
  };
  EventsPage: {
    IMAGE_CONFIG: { isImageDiagonal: boolean };
    NAVBAR: { isShow: boolean };
    MainPageKey: EventPageTitle;
    GroupedPageKey: EventPageTitle;
  };
  DiagonalImages: { enabled: boolean };
  MainPage: { isLongDescription: boolean; menuBarIcon: boolean };
  ShopInfoPage: { isShowMapImage: boolean };
  Venues: { VenueDetailsPage: 'ZefVenueMainPage' | '' };
  SsnRegisterPage: { SSN_INPUTS: SsnCell[]; fetchTimeout: number };
  EurolanRegisterPage: { EUROLAN_INPUTS: SsnCell[]; fetchTimeout: number };
  CouponDetails: { bgImage: boolean; cardBgImage: boolean };
};

/** A brand may leave values out; a build on such a brand adds them in its own record. */
export type BrandUiConfig = { [Section in keyof UiConfig]?: Partial<UiConfig[Section]> };

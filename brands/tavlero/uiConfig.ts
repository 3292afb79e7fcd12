/*
 * Sets how the pages of the Tavlero brand are put together: the fields of the profile form, the
 * icons and targets of the drawer's links, and switches for images and bars. The Zef config
 * spreads this object and replaces some of its sections. A change here therefore also reaches Zef,
 * except where that config sets a value of its own.
 */
import type { UiConfig } from '@/core/config/UiConfig';
import { profileForm } from '../shared/profileForm';
import { ssnCells } from '../shared/ssnCells';

/**
 * Both register pages get the same `ssnCells` array, in which the digit cells are one repeated
 * object. Code that fills in a cell has to copy it first, or the text would show up in the other
 * digits and on the other page.
 */
export const tavleroUiConfig: UiConfig = {
  StartPage: {
    id: 'StartPage',
    logo: 'loading_logo',
    loading_bg: 'launch_screen',
    listAnimation: true,
    eventsListTabId: 0,
  },
  UserProfilePage: {
    INPUTS_CONFIG: [
      profileForm.firstName,
      profileForm.lastName,
      profileForm.email,
      profileForm.phone,
      profileForm.postalCode,
      profileForm.recommendCodeLink,
      profileForm.allowMarketing,
    ],
  },
  Drawer: {
    LINKS: {
      profile: { icon: 'user' },
      creditCards: { icon: 'credit-card' },
      orders: { icon: 'shopping-cart' },
      tickets: { icon: 'ticket' },
      discountAccount: { icon: 'money', separator: true },
      memberCard: { icon: 'credit-card' },
      seats: { icon: 'map-marker' },
      eventInfo: { icon: 'flag', separator: true },
      messages: { icon: 'envelope' },
      feedback: { icon: 'commenting' },
      aboutApp: { icon: 'file-text' },
      analytics: { icon: 'line-chart' },
      couponsPage: { icon: 'money', toPage: 'CouponsPage' },
      recommendPage: { icon: 'share', toPage: 'recommendPage' },
      codes: { icon: 'unlock' },
      signOut: { icon: 'sign-out' },
    },
  },
  EventsPage: {
    IMAGE_CONFIG: { isImageDiagonal: false },
    NAVBAR: { isShow: true },
    MainPageKey: 'MainPage',
    GroupedPageKey: 'GroupedEvent',
  },
  DiagonalImages: { enabled: false },
  MainPage: { isLongDescription: false, menuBarIcon: true },
  ShopInfoPage: { isShowMapImage: true },
  Venues: { VenueDetailsPage: 'ZefVenueMainPage' },
  SsnRegisterPage: { SSN_INPUTS: ssnCells, fetchTimeout: 60000 },
  EurolanRegisterPage: { EUROLAN_INPUTS: ssnCells, fetchTimeout: 60000 },
  CouponDetails: { bgImage: true, cardBgImage: true },
};

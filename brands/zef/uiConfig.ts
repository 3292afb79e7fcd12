/*
 * Builds Zef's page settings from Tavlero's, with diagonal images, a longer profile form and a
 * start page of its own.
 */
import type { UiConfig } from '@/core/config/UiConfig';
import { profileForm } from '../shared/profileForm';
import { tavleroUiConfig } from '../tavlero/uiConfig';

/**
 * The spread is shallow: a section written here replaces Tavlero's as a whole. `StartPage`,
 * `Drawer.LINKS` and `EventsPage` therefore spread theirs once more, which is how `logo` is kept,
 * while `MainPage` is given in full.
 */
export const zefUiConfig: UiConfig = {
  ...tavleroUiConfig,
  StartPage: { ...tavleroUiConfig.StartPage, id: 'ZefStartPage', listAnimation: false, eventsListTabId: 3 },
  UserProfilePage: {
    INPUTS_CONFIG: [
      profileForm.firstName,
      profileForm.lastName,
      profileForm.email,
      profileForm.phone,
      profileForm.streetAddress,
      profileForm.postalCode,
      profileForm.city,
      profileForm.birthday,
      profileForm.recommendCodeLink,
      profileForm.allowMarketing,
      profileForm.gender,
    ],
  },
  Drawer: {
    LINKS: {
      ...tavleroUiConfig.Drawer.LINKS,
      memberCard: { icon: 'id-card' },
      couponsPage: { icon: 'money', separator: true, toPage: 'ZefStartPage' },
    },
  },
  EventsPage: {
    ...tavleroUiConfig.EventsPage,
    IMAGE_CONFIG: { isImageDiagonal: true },
    NAVBAR: { isShow: false },
  },
  DiagonalImages: { enabled: true },
  MainPage: { isLongDescription: true, menuBarIcon: false },
};

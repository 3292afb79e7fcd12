import type { BrandUiConfig } from '@/core/config/UiConfig';
import { profileForm } from '../shared/profileForm';

/** The least that a brand has. A build on it adds the sections that its pages read. */
export const genericUiConfig: BrandUiConfig = {
  StartPage: { id: 'EventsPage', logo: 'loading_logo', loading_bg: 'launch_screen' },
  UserProfilePage: {
    INPUTS_CONFIG: [
      profileForm.firstName,
      profileForm.lastName,
      profileForm.email,
      profileForm.phone,
      profileForm.postalCode,
      profileForm.allowMarketing,
    ],
  },
  Drawer: {
    LINKS: {
      profile: { icon: 'user', separator: false, visible: true },
      creditCards: { icon: 'credit-card', separator: false, visible: true },
      orders: { icon: 'shopping-cart', separator: false, visible: true },
      tickets: { icon: 'ticket', separator: false, visible: true },
      discountAccount: { icon: 'money', separator: true, visible: true },
      memberCard: { icon: 'credit-card', separator: false, visible: false },
      seats: { icon: 'map-marker', separator: false, visible: true },
      eventInfo: { icon: 'flag', separator: true, visible: true },
      messages: { icon: 'envelope', separator: false, visible: true },
      feedback: { icon: 'commenting', separator: false, visible: true },
      aboutApp: { icon: 'file-text', separator: false, visible: true },
      analytics: { icon: 'line-chart', separator: false, visible: true },
      signOut: { icon: 'sign-out', separator: false, visible: true },
      couponsPage: { icon: 'money', separator: false, visible: false },
    },
  },
  EventsPage: { IMAGE_CONFIG: { isImageDiagonal: false }, NAVBAR: { isShow: true } },
  DiagonalImages: { enabled: false },
};

import { baseImages } from '@brands/base/images';
import ticketCard from '@brands/moravel/images/ticketCard.webp';
import { shopFonts } from '@brands/moravel/shopFonts';
import { moravelTheme } from '@brands/moravel/theme';
import { moravelUiConfig } from '@brands/moravel/uiConfig';
import { extendTheme } from '@brands/shared/extendTheme';
import { messengerIcon } from '@brands/shared/messengerIcon';
import type { BrandBuild } from '../BrandBuild';

export const brandBuild: BrandBuild = {
  brand: 'Moravel',
  UI_CONFIG: moravelUiConfig,
  theme: moravelTheme,
  buildTheme: extendTheme(moravelTheme, messengerIcon, shopFonts),
  // The brand writes on its tickets in black.
  images: { ...baseImages, TICKET_CARD_BACKGROUND: ticketCard },
};

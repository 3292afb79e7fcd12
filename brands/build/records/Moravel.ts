import { main } from '@/theme/themeTable';
import { baseImages } from '@brands/base/images';
import ticketCard from '@brands/moravel/images/ticketCard.webp';
import { shopFonts } from '@brands/moravel/shopFonts';
import { moravelTheme } from '@brands/moravel/theme';
import { moravelUiConfig } from '@brands/moravel/uiConfig';
import { addressPlate } from '@brands/shared/addressPlate';
import { eventInfoText } from '@brands/shared/eventInfoText';
import { extendTheme } from '@brands/shared/extendTheme';
import { messengerIcon } from '@brands/shared/messengerIcon';
import type { BrandBuild } from '../BrandBuild';

export const brandBuild: BrandBuild = {
  brand: 'Moravel',
  UI_CONFIG: moravelUiConfig,
  theme: moravelTheme,
  buildTheme: extendTheme(
    moravelTheme,
    messengerIcon,
    shopFonts,
    eventInfoText,
    addressPlate('COLOR_SECONDARY'),
    {
      // Its text is in the accent, which can't be read on the white page.
      ProductsPage: { BG_COLOR_BUY_BUTTON: main('COLOR_SECONDARY') },
    },
  ),
  // The brand writes on its tickets in black.
  images: { ...baseImages, TICKET_CARD_BACKGROUND: ticketCard },
};

import { layOver } from '@/core/helpers/layOver';
import { baseImages } from '@brands/base/images';
import ticketCard from '@brands/generic/images/ticketCard.webp';
import { genericUiConfig } from '@brands/generic/uiConfig';
import { addressPlate } from '@brands/shared/addressPlate';
import { baseTables } from '@brands/shared/baseTables';
import { darkBoard } from '@brands/shared/darkBoard';
import { eventInfoText } from '@brands/shared/eventInfoText';
import { extendTheme } from '@brands/shared/extendTheme';
import { messengerIcon } from '@brands/shared/messengerIcon';
import { tavleroUiConfig } from '@brands/tavlero/uiConfig';
import type { BrandBuild } from '../BrandBuild';

/** The brand has only the least. Every entry and theme key that it lacks comes from `Tavlero`. */
export const brandBuild: BrandBuild = {
  brand: 'Generic',
  UI_CONFIG: layOver(tavleroUiConfig, genericUiConfig),
  theme: baseTables.Generic,
  buildTheme: extendTheme(
    baseTables.Tavlero,
    baseTables.Generic,
    messengerIcon,
    eventInfoText,
    darkBoard,
    addressPlate('COLOR_PRIMARY'),
  ),
  // Its own ticket texts are dark and those from `Tavlero` white: both can be read on this middle tone.
  images: { ...baseImages, TICKET_CARD_BACKGROUND: ticketCard },
};

/*
 * Describes the build of the brand whose tables also fill the gaps of `Generic`, so a change to
 * its theme or UI settings shows there too.
 */
import { baseImages } from '@brands/base/images';
import { darkBoard } from '@brands/shared/darkBoard';
import { eventInfoText } from '@brands/shared/eventInfoText';
import { extendTheme } from '@brands/shared/extendTheme';
import { messengerIcon } from '@brands/shared/messengerIcon';
import { tavleroTheme } from '@brands/tavlero/theme/theme';
import { tavleroUiConfig } from '@brands/tavlero/uiConfig';
import type { BrandBuild } from '../BrandBuild';

/**
 * `extendTheme` starts from the full theme because each section of `buildTheme` replaces the
 * brand's whole section.
 */
export const brandBuild: BrandBuild = {
  brand: 'Tavlero',
  applicationId: 'tavlero',
  UI_CONFIG: tavleroUiConfig,
  theme: tavleroTheme,
  buildTheme: extendTheme(tavleroTheme, messengerIcon, eventInfoText, darkBoard),
  images: baseImages,
};

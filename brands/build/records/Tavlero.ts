import { baseImages } from '@brands/base/images';
import { tavleroTheme } from '@brands/tavlero/theme/theme';
import { tavleroUiConfig } from '@brands/tavlero/uiConfig';
import type { BrandBuild } from '../BrandBuild';

export const brandBuild: BrandBuild = {
  brand: 'Tavlero',
  applicationId: 'tavlero',
  UI_CONFIG: tavleroUiConfig,
  theme: tavleroTheme,
  images: baseImages,
};

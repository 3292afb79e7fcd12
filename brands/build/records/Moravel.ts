import { baseImages } from '@brands/base/images';
import { moravelTheme } from '@brands/moravel/theme';
import { moravelUiConfig } from '@brands/moravel/uiConfig';
import type { BrandBuild } from '../BrandBuild';

export const brandBuild: BrandBuild = {
  brand: 'Moravel',
  UI_CONFIG: moravelUiConfig,
  theme: moravelTheme,
  images: baseImages,
};

import type { Config } from '@/core/config/config';
import type { specificImages } from '@/core/config/specificImages';
import type { UiConfig } from '@/core/config/UiConfig';
import type { ThemeTable } from '@/theme/themeTable';

/** What a build takes from its brand. `BRAND` names one of these, by its file in `records/`. */
export type BrandBuild = {
  /** The key of the brand's theme, and the name of the record's file. */
  brand: string;
  /** Without one, the base's holds. */
  applicationId?: string;
  /** Where its own web pages and map server are. Pages that it doesn't name are the platform's. */
  addresses?: Partial<
    Pick<Config, 'aboutTavleroUrl' | 'membershipInfoUrl' | 'analyticsPageUrl' | 'mapTilesUrl'>
  >;
  UI_CONFIG: UiConfig;
  theme: ThemeTable;
  /** What the build changes in the brand's theme. Each section replaces the brand's as a whole. */
  buildTheme?: ThemeTable;
  /** The whole set, so that a build carries no picture that it never shows: `{ ...baseImages, STAMP: stamp }`. */
  images: typeof specificImages;
};

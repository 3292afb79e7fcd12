import type { BrandUiConfig } from '@/core/config/UiConfig';
import { genericUiConfig } from './generic/uiConfig';
import { moravelUiConfig } from './moravel/uiConfig';
import { tavleroUiConfig } from './tavlero/uiConfig';
import { zefUiConfig } from './zef/uiConfig';

/** By brand key, as `appTheme` names them. */
export const uiConfigs: Record<string, BrandUiConfig> = {
  Generic: genericUiConfig,
  Tavlero: tavleroUiConfig,
  Zef: zefUiConfig,
  Moravel: moravelUiConfig,
};

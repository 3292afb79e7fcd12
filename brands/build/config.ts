import type { BuildEnvironment } from '@/core/config/buildEnvironment';
import type { Config } from '@/core/config/config';
import { baseConfig } from '../base/config';
import { zefUiConfig } from '../zef/uiConfig';

/** What this build lays over the layers below. */
export function buildConfig(environment: BuildEnvironment): Partial<Config> {
  // These four stay as the layers below have them.
  const {
    app: _a,
    paymentMethods: _p,
    localization: _l,
    netsPayEnabled: _n,
    ...settings
  } = baseConfig(environment);
  return { ...settings, tavleroApplicationId: 'zef', UI_CONFIG: zefUiConfig };
}

/**
 * Settings that must hold before the theme, the texts and the brand's record are chosen: `appTheme`,
 * `appDefaultTheme`, `designMode` and `languagesStack`. This build changes none of them.
 */
export const earlyConfig: Partial<Config> = {};

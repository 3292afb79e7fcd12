import { styleModule } from './styleModule';

/** A value of the brand's `MAIN` section, for pages whose own section lacks it: `mainValue('COLOR_SEPARATION')`. */
export const { stylizeConst: mainValue } = styleModule('MAIN', () => ({}));

import type { StylizeConst } from './styleModule';

/** Reads the colours of a list's pull to refresh from a section, as the control's props. */
export function refreshColorsOf(
  stylizeConst: StylizeConst,
  prefix = 'COLOR_REFRESH',
  tintKey = `${prefix}_TINT`,
) {
  const spinner = stylizeConst<string>(`${prefix}_COLORS`);
  return {
    tintColor: stylizeConst<string>(tintKey),
    colors: spinner ? [spinner] : undefined,
    progressBackgroundColor: stylizeConst<string>(`${prefix}_BACKGROUND`),
  };
}

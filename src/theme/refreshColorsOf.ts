/** Reads the colours of a list's pull to refresh from a section, as the control's props. */
export function refreshColorsOf(
  stylizeConst: <Value>(key: string) => Value | undefined,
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

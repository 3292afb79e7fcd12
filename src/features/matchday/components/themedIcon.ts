/** The icon that a theme's section describes under `<key>_LIB`, `_NAME`, `_SIZE` and `_COLOR`. */
export const themedIcon = (read: <T>(key: string) => T | undefined, key: string) => ({
  lib: read<string>(`${key}_LIB`),
  name: read<string>(`${key}_NAME`),
  size: read<number>(`${key}_SIZE`),
  color: read<string>(`${key}_COLOR`),
});

/** The ten icon sets, by the names that the theme's `…_LIB` and `…_LIBRARY` keys hold. */
export const IconLibs = {
  FontAwesomeIcon: 'FontAwesomeIcon',
  FoundationIcon: 'FoundationIcon',
  EntypoIcon: 'EntypoIcon',
  EvilIcon: 'EvilIcon',
  IonIcon: 'IonIcon',
  MaterialIcon: 'MaterialIcon',
  OctIcon: 'OctIcon',
  ZocialIcon: 'ZocialIcon',
  MaterialCommunityIcon: 'MaterialCommunityIcon',
  SimpleLineIcons: 'SimpleLineIcons',
} as const;

export type IconLib = keyof typeof IconLibs;

export const isIconLib = (name: unknown): name is IconLib =>
  typeof name === 'string' && Object.hasOwn(IconLibs, name);

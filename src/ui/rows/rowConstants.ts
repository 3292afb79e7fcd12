import { themeOf } from '@/theme/theme';

/** Sizes and glyphs for the icons of a list row, where no section of the theme gives them. */
export const rowConstants = {
  get ICON_HORIZONTAL_MARGIN() {
    return themeOf('MAIN').size(['MARGIN_BASIC'], margin => (margin / 3) * 4);
  },
  FACE_ICON_SIZE: 40,
  FACE_ICON_WIDTH: 40,
  FACE_ICON_EXTRA_WIDTH: 52,
  ACTION_ICON_SIZE: 70,
  REMOVE_ICON_NAME: 'times',
  ANGLE_ICON_NAME: 'angle-right',
} as const;

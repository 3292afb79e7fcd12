import type { ThemeSections } from '@/theme/themeTable';
import { benefits } from '@brands/generic/theme/benefits';

/** What the member card and the stamp card need in every brand. */
export const cardPages: ThemeSections = {
  MemberCardPage: {
    ...benefits.MemberCardPage,
    BLACK_COLOR_BACKGROUND: '#11131a',
    WHITE_COLOR_BACKGROUND: '#f4f5f7',
    GREEN_COLOR_BACKGROUND: '#12443c',
  },
  StampCardDetails: { BACK_SIDE_TEXT_LINES: 5 },
};

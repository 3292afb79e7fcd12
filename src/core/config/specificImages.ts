import type { ImageSourcePropType } from 'react-native';

type SpecificImage =
  | 'FRONT_PAGE_BACKGROUND'
  | 'GOAL_MAKER_CONTEST_BACKGROUND'
  | 'PROFILE_PAGE_BACKGROUND'
  | 'CREDIT_CARD_FRONT_SIDE'
  | 'CREDIT_CARD_BACK_SIDE'
  | 'COUPON_BACKGROUND'
  | 'DEFAULT_BACKGROUND'
  | 'STAMP'
  | 'TICKET_CARD_BACKGROUND';

/** The brand's pictures: filled by the first steps of the start, read where they are drawn. */
export const specificImages = {} as Record<SpecificImage, ImageSourcePropType>;

/** Pictures that settings call by name, as `UI_CONFIG.StartPage.logo` does. Filled like `specificImages`. */
export const namedImages: Record<string, ImageSourcePropType> = {};

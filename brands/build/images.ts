import type { namedImages } from '@/core/config/specificImages';
import couponCard from '../base/images/couponCard.webp';
import launchScreen from '../zef/images/launchScreen.webp';
import loadingLogo from '../zef/images/loadingLogo.webp';

/** These are the app's own, whichever brand it wears. */
export const buildNamedImages: typeof namedImages = {
  loading_logo: loadingLogo,
  launch_screen: launchScreen,
  coupon_card_bg: couponCard,
};

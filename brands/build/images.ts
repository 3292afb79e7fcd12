import type { namedImages, specificImages } from '@/core/config/specificImages';
import couponCard from '../base/images/couponCard.webp';
import coupon from '../zef/images/coupon.jpg';
import creditCardBack from '../zef/images/creditCardBack.webp';
import creditCardFront from '../zef/images/creditCardFront.webp';
import frontPage from '../zef/images/frontPage.jpg';
import goalContest from '../zef/images/goalContest.jpg';
import launchScreen from '../zef/images/launchScreen.webp';
import loadingLogo from '../zef/images/loadingLogo.webp';
import profilePage from '../zef/images/profilePage.jpg';
import stamp from '../zef/images/stamp.png';
import ticketCard from '../zef/images/ticketCard.webp';

/** Laid over the base pictures: one that a build leaves out stays. */
export const buildImages: Partial<typeof specificImages> = {
  FRONT_PAGE_BACKGROUND: frontPage,
  GOAL_MAKER_CONTEST_BACKGROUND: goalContest,
  PROFILE_PAGE_BACKGROUND: profilePage,
  CREDIT_CARD_FRONT_SIDE: creditCardFront,
  CREDIT_CARD_BACK_SIDE: creditCardBack,
  COUPON_BACKGROUND: coupon,
  STAMP: stamp,
  TICKET_CARD_BACKGROUND: ticketCard,
};

export const buildNamedImages: typeof namedImages = {
  loading_logo: loadingLogo,
  launch_screen: launchScreen,
  coupon_card_bg: couponCard,
};

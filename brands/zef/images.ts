/*
 * Supplies the Zef brand's pictures under the keys of the shared `specificImages`. They come from
 * the brand's own folder, except for the default background, which is taken from the base images.
 */
import type { specificImages } from '@/core/config/specificImages';
import defaultPicture from '../base/images/default.jpg';
import coupon from './images/coupon.jpg';
import creditCardBack from './images/creditCardBack.webp';
import creditCardFront from './images/creditCardFront.webp';
import frontPage from './images/frontPage.jpg';
import goalContest from './images/goalContest.jpg';
import profilePage from './images/profilePage.jpg';
import stamp from './images/stamp.png';
import ticketCard from './images/ticketCard.webp';

/**
 * Typed by the shared object, so the compiler compares the keys here with those.
 */
export const zefImages: typeof specificImages = {
  FRONT_PAGE_BACKGROUND: frontPage,
  GOAL_MAKER_CONTEST_BACKGROUND: goalContest,
  PROFILE_PAGE_BACKGROUND: profilePage,
  CREDIT_CARD_FRONT_SIDE: creditCardFront,
  CREDIT_CARD_BACK_SIDE: creditCardBack,
  COUPON_BACKGROUND: coupon,
  DEFAULT_BACKGROUND: defaultPicture,
  STAMP: stamp,
  TICKET_CARD_BACKGROUND: ticketCard,
};

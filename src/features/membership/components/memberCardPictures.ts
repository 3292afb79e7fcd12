import type { ImageRequireSource } from 'react-native';
import plain from '@assets/images/memberCards/default.webp';
import level10 from '@assets/images/memberCards/level10.webp';
import level20 from '@assets/images/memberCards/level20.webp';
import level30 from '@assets/images/memberCards/level30.webp';
import level40 from '@assets/images/memberCards/level40.webp';
import level50 from '@assets/images/memberCards/level50.webp';
import level60 from '@assets/images/memberCards/level60.webp';
import level70 from '@assets/images/memberCards/level70.webp';

/** The face of the member card, by the member's level. */
export const localImageUrls: Record<number, ImageRequireSource | undefined> = {
  10: level10,
  20: level20,
  30: level30,
  40: level40,
  50: level50,
  60: level60,
  70: level70,
};

/** Behind a code and on the back. Its top takes black and white text alike. */
export const defaultCardPicture: ImageRequireSource = plain;

/** Height to width, of all of them. */
export const CARD_PICTURE_RATIO = 840 / 600;

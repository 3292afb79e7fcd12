import type { ImageSourcePropType } from 'react-native';
import { specificImages } from '@/core/config/specificImages';
import event1 from '@assets/images/events/event1.jpg';
import event2 from '@assets/images/events/event2.jpg';
import event3 from '@assets/images/events/event3.jpg';
import event4 from '@assets/images/events/event4.jpg';
import event5 from '@assets/images/events/event5.jpg';
import event6 from '@assets/images/events/event6.jpg';
import event7 from '@assets/images/events/event7.jpg';
import event8 from '@assets/images/events/event8.jpg';

/** "file://event1" to "file://event8": pictures for events that have none of their own. */
const carried = [event1, event2, event3, event4, event5, event6, event7, event8];

/** Nothing for a picture that this version of the app doesn't carry. */
export function carriedPicture(imageUrl: string): ImageSourcePropType | undefined {
  const number = /^file:\/\/event([1-8])$/.exec(imageUrl)?.[1];
  return number === undefined ? undefined : carried[Number(number) - 1];
}

/** The picture that a record names: one that the app carries, one on the web, or the brand's default picture. */
export function getLocalImageUrl(imageUrl: string | number | null | undefined): ImageSourcePropType {
  if (typeof imageUrl === 'number') return imageUrl;
  if (!imageUrl) return specificImages.DEFAULT_BACKGROUND;
  if (!imageUrl.startsWith('file://')) return { uri: imageUrl };
  return carriedPicture(imageUrl) ?? specificImages.DEFAULT_BACKGROUND;
}

/*
 * Runs `getLocalImageUrl` through each kind of image reference: a carried file, an unknown file, a
 * web address, a number and none.
 */
import { specificImages } from '@/core/config/specificImages';
import event3 from '@assets/images/events/event3.jpg';
import { getLocalImageUrl } from './getLocalImageUrl';

const background = { uri: 'background' };

it.each([
  ['a picture that the app carries', 'file://event3', event3],
  ['one that it does not carry', 'file://event9', background],
  ['a picture on the web', 'https://pictures.test/a.jpg', { uri: 'https://pictures.test/a.jpg' }],
  ['a picture of the app itself', 17, 17],
  ['no picture', null, background],
])('finds %s', (_, imageUrl, expected) => {
  // Set before the call, since the fallback is read from `specificImages` each time.
  specificImages.DEFAULT_BACKGROUND = background;
  expect(getLocalImageUrl(imageUrl)).toEqual(expected);
});

import { Platform } from 'react-native';
import type { StartData } from '@/api/records';
import { config } from '@/core/config/config';
import { withTimeout } from '@/core/requests/withTimeout';
import { imagePreload } from '@/platform/imagePreload/imagePreload';

type Images = NonNullable<NonNullable<StartData['preload']>['images']>;
type Image = Images[number];

/** iOS looks into its cache itself when it is asked for a picture. */
const queryCache = async (urls: string[]): Promise<string[]> =>
  Platform.OS === 'ios' ? [] : imagePreload.queryCache(urls);

/** The first page waits for some of the pictures that the start asks for at the same time, by the same records. */
const loads = new WeakMap<Image, Promise<unknown>>();

function loadOnce(image: Image) {
  const load =
    loads.get(image) ?? withTimeout(imagePreload.prefetch(image.url), config.fetchTimeout, 'Timeout');
  loads.set(image, load);
  return load;
}

async function isLoaded(image: Image) {
  try {
    await loadOnce(image);
    return true;
  } catch {
    if (image.mandatory) throw new Error(`Mandatory image: ${image.url} was not loaded.`);
    return false;
  }
}

/** Side by side. Fails as soon as a mandatory one can't be had. */
async function prefetchAll(images: Images, held: string[]): Promise<Record<string, boolean>> {
  const loaded = images.map(async image => [image.url, held.includes(image.url) || (await isLoaded(image))]);
  return Object.fromEntries(await Promise.all(loaded));
}

/** Loads the pictures that the start data name, and tells for each address whether it is there now. */
export async function cacheImages(preload: StartData['preload']) {
  const images = preload?.images;
  if (!images?.length) return undefined;
  return prefetchAll(images, await queryCache(images.map(({ url }) => url)));
}

/** The start waits for these alone: the others come while the guest looks at the first page. */
export const cacheMandatoryImages = (preload: StartData['preload']) =>
  cacheImages({ images: preload?.images?.filter(({ mandatory }) => mandatory) });

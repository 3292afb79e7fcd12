import type { ProductDataResponse } from '@/api/records';
import { keyBy } from '@/core/helpers/keyBy';

const mergeById = <Item extends { id: string }>(held: Item[] | null = [], fresh: Item[] | null = []) =>
  Object.values(keyBy([...(held ?? []), ...(fresh ?? [])], ({ id }) => id));

/** A part of the product data, laid over what is held. Ids that are whole numbers come first, rising. */
export function mergeProductData(
  held: ProductDataResponse | undefined,
  reply: ProductDataResponse,
): ProductDataResponse {
  if (!held) return reply;
  const heldFeatures = keyBy(held.features ?? [], ({ featureId }) => featureId);
  const features = { ...heldFeatures };
  for (const feature of reply.features ?? []) {
    const old = heldFeatures[feature.featureId];
    features[feature.featureId] = old
      ? { ...old, ...feature, categories: mergeById(old.categories, feature.categories) }
      : feature;
  }
  return { products: mergeById(held.products, reply.products), features: Object.values(features) };
}

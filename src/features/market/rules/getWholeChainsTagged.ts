import type { VenueRecord } from '@/api/records';
import { groupBy, mapValues } from '@/core/helpers/keyBy';

/** For each chain the tags that all its venues have, in upper case. "bar" is also found in "barbecue". */
export const getWholeChainsTagged = (venues?: Pick<VenueRecord, 'groupingName' | 'tags'>[] | null) =>
  mapValues(
    groupBy(venues ?? [], ({ groupingName }) => groupingName),
    chain =>
      (chain[0]?.tags?.split(', ') ?? [])
        .filter(tag => tag && chain.every(({ tags }) => tags?.includes(tag)))
        .map(tag => tag.toUpperCase()),
  );

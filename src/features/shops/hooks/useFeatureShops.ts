import { useMemo, useState } from 'react';
import type { FeatureRecord, ShopRecord } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { selectFeatureToProducts } from '@/features/dataSource/state/featureSelectors';
import { prepareShops } from '../rules/prepareShops';

/** A feature's shops as the store has them. While it has none, or `follow` is off, the last known ones stay. */
export function useFeatureShops(feature: FeatureRecord | undefined, first: ShopRecord[] = [], follow = true) {
  const featureToProducts = useAppSelector(selectFeatureToProducts);
  const stored = useMemo(
    () => follow && feature && prepareShops(feature, featureToProducts),
    [follow, feature, featureToProducts],
  );
  const [known, setKnown] = useState(stored || first);
  if (stored && stored !== known) setKnown(stored);
  return stored || known;
}

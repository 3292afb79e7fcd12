import { useMemo } from 'react';
import { useNow } from '@/core/helpers/time/useNow';
import { useAppSelector } from '@/core/state/hooks';
import { doesItWorkByOpeningHours } from '@/features/catalogue/rules/doesItWorkByOpeningHours';
import { selectProducts } from '@/features/dataSource/state/featureSelectors';

const CHECK_INTERVAL = 60_000;

/** The products that are sold at this hour. It is the same list until one of them opens, closes or changes. */
export function useOpenProducts() {
  const products = useAppSelector(selectProducts);
  useNow(CHECK_INTERVAL);

  // As a text, a letter for each product, so that the answers of two checks can be compared.
  const answers = products
    .map(({ openingHours }) => (!openingHours || doesItWorkByOpeningHours(openingHours) ? 'y' : 'n'))
    .join('');
  return useMemo(() => products.filter((_, index) => answers[index] === 'y'), [products, answers]);
}

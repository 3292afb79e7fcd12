import { config } from '@/core/config/config';
import { constants } from '@/core/helpers/constants';
import type { RootState } from '@/core/state/RootState';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';

/** How the codes on the seats here begin. The platform's own app has its codes printed for the venue. */
export const selectExpectedSeatCode = (state: RootState) =>
  config.tavleroApplicationId === 'tavlero'
    ? { prefix: constants.scannerSeatPrefixTavlero, placeId: selectCurrentEvent(state)?.venue?.id ?? '' }
    : { prefix: constants.scannerSeatPrefixZef, placeId: getProductsSourceEntity(state)?.id ?? null };

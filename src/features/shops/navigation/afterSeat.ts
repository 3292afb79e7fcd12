import type { FeatureRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { deliveryTypeOf } from '@/features/dataSource/rules/featureTarget';
import { selectSeatSubmitted } from '@/features/seats/state/seatSelectors';

/** How the next page comes: on top, or in place of the seat page. */
export type Method = 'push' | 'replace';

export const lacksSeat = (feature: FeatureRecord, { getState }: AppStore) =>
  deliveryTypeOf(feature) === DELIVERY_TYPES.SEAT && !selectSeatSubmitted(getState());

/** What is brought to the guest's seat begins with the choice of that seat. */
export function afterSeat(
  feature: FeatureRecord,
  store: AppStore,
  navigator: Navigator,
  goOn: (method: Method) => void,
) {
  if (lacksSeat(feature, store))
    navigator.push(routeTo('SeatSelectPage', { onSubmit: () => goOn('replace') }));
  else goOn('push');
}

import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppStore } from '@/core/state/hooks';
import { DELIVERY_TYPES } from '@/features/dataSource/rules/deliveryTypes';
import { selectSeatSubmitted } from '@/features/seats/state/seatSelectors';

/** Opens the page anew for another delivery type. What is brought to a seat needs that seat first. */
export function useDeliveryChoice(page: ScreenProps<'FeaturePage'>) {
  const { getState } = useAppStore();
  const { route, navigator } = page;

  return (delivery: string) => {
    // A second press, while the page fades.
    if (!isOnTop(page)) return;
    const next = { ...route, delivery };
    if (delivery !== DELIVERY_TYPES.SEAT || selectSeatSubmitted(getState())) navigator.replace(next);
    else navigator.push(routeTo('SeatSelectPage', { onSubmit: () => navigator.replacePreviousAndPop(next) }));
  };
}

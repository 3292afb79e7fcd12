import { useRef, useState } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useStoreChange } from '@/core/state/useStoreChange';
import { registerCard } from '../cards/registerCard';
import { selectEnteredCardId } from '../state/cartCardSelectors';
import { getCreditCards } from '../state/creditCardActions';
import { selectCompleteAddRequestStatus } from '../state/paymentMethodSelectors';

/** One registration at a time, from the press until the server has answered. */
export function useCardRegistration(screen: ScreenProps<'RegisterCreditCard'>) {
  const store = useAppStore();
  const running = useRef(false);
  const [taken, setTaken] = useState(false);
  // The guest may have left the page and come back meanwhile.
  const storing = isLoading(useAppSelector(selectCompleteAddRequestStatus)) || taken;

  // A card from the entry page leaves nothing to do here. While that page is open, it closes both.
  useStoreChange(selectEnteredCardId, id => {
    if (!id) return;
    store.dispatch(getCreditCards());
    if (isOnTop(screen)) screen.navigator.pop();
  });

  async function registerWithNets() {
    if (running.current || storing || !isOnTop(screen)) return;
    running.current = true;
    await registerCard(store, () => setTaken(true));
    running.current = false;
    setTaken(false);
  }

  /** For a row that offers the invoice; this build has none. */
  function _goToSocialSecurityNumberPage() {
    openingOnce(screen).push(routeTo('RegisterSsnPage'));
  }

  return { storing, registerWithNets, _goToSocialSecurityNumberPage };
}

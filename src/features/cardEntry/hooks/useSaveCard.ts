import { useEffect, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { registerStripeCard } from '@/features/cart/state/cartActions';
import { selectCardEntryReply, selectCardEntryStatus } from '@/features/payments/state/cartCardSelectors';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import type { EnteredCard } from '@/platform/cardTokeniser/contract';
import { toast } from '@/platform/toast/toast';
import { getEncryptionMethodPayload, type EncryptionMethod } from '../rules/registrationPayload';

/** Registers a card, one at a time: busy from the press until the server has answered. */
export function useSaveCard(method: EncryptionMethod | undefined, onAdded: () => void) {
  const { dispatch, getState } = useAppStore();
  const registering = isLoading(useAppSelector(selectCardEntryStatus));
  const [pressed, setPressed] = useState(false);
  const running = useRef(false);
  const open = useRef(true);
  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);

  function setRunning(value: boolean) {
    running.current = value;
    setPressed(value);
  }

  useRequestOutcome(selectCardEntryStatus, {
    // The button stays busy while the page leaves.
    onSuccess() {
      const reply = selectCardEntryReply(getState());
      toast.show(texts.ccAddedSuccessfully);
      dispatch(getCreditCards(Array.isArray(reply) ? reply : undefined));
      if (running.current) onAdded();
    },
    onFailure() {
      setRunning(false);
      toast.show(texts.ccAddingErrorText);
    },
  });

  async function save(card: EnteredCard) {
    if (running.current || registering) return;
    setRunning(true);
    // The provider's error may quote the card: it goes nowhere.
    const payload = await getEncryptionMethodPayload(getState(), method, card).catch(() =>
      toast.show(texts.stripeSubmitError),
    );
    if (payload && open.current) dispatch(registerStripeCard(payload, method));
    else setRunning(false);
  }

  return { saving: pressed || registering, save };
}

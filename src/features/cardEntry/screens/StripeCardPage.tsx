import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { REGISTER_CARD_ENCRYPTION_METHODS } from '@/features/payments/rules/registerCardEncryptionMethods';
import type { EnteredCard } from '@/platform/cardTokeniser/contract';
import { CardEntry } from '../components/CardEntry';
import { useSaveCard } from '../hooks/useSaveCard';
import { brandOf } from '../rules/cardNumber';
import type { EncryptionMethod } from '../rules/registrationPayload';
import type { TerminalCard } from '../rules/terminalForm';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    StripeCardPage: {
      paymentMethod?: EncryptionMethod;
      /** With "verifone" the page sends nothing itself. */
      onVerifoneFormSubmit?: (card: TerminalCard) => void;
      webViewIsLoading?: boolean;
    };
  }
}

/** Registers a typed card, then closes itself and the choice of methods beneath it. */
export function StripeCardPage(screen: ScreenProps<'StripeCardPage'>) {
  const { paymentMethod, onVerifoneFormSubmit, webViewIsLoading = false } = screen.route;
  const { saving, save } = useSaveCard(paymentMethod, () => isOnTop(screen) && screen.navigator.popN(2));

  function onSave(card: EnteredCard) {
    if (paymentMethod !== REGISTER_CARD_ENCRYPTION_METHODS.verifone) void save(card);
    else onVerifoneFormSubmit?.({ ...card, cardType: brandOf(card.number) });
  }

  return <CardEntry busy={saving || webViewIsLoading} onSave={onSave} />;
}

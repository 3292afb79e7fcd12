import type { PaymentMethod } from '@/api/records';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { removeCreditCard } from '../state/creditCardActions';
import { selectIsCardChanging } from '../state/creditCardSelectors';
import { forgetPickedCard } from '../workers/pickedCard';

/** The settings of a card, with the removal that the app bar's button starts. */
export function cardSettingsRoute({ dispatch, getState }: AppStore, card: PaymentMethod) {
  // Alerts wait for each other: a second press would ask again about a card that is gone.
  let asking = false;

  function remove() {
    asking = false;
    void forgetPickedCard(card.id);
    dispatch(removeCreditCard(card.id));
  }

  function deleteCreditCard() {
    if (asking || selectIsCardChanging(getState())) return;
    asking = true;
    showAlert(texts.removeCreditCardTitle, texts.removeCreditCardText, [
      { text: texts.cancel, style: 'cancel', onPress: () => (asking = false) },
      { text: texts.ok, onPress: remove },
    ]);
  }

  return routeTo('CardSettings', { card, deleteCreditCard });
}

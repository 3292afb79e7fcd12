import type { PaymentMethod } from '@/api/records';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { forgetPickedCard } from '../cards/pickedCard';
import { removeCreditCard } from '../state/creditCardActions';
import { selectIsCardChanging } from '../state/creditCardSelectors';

/** The settings of a card, with the removal that the app bar's button starts. */
export function cardSettingsRoute({ dispatch, getState }: AppStore, card: PaymentMethod) {
  function remove() {
    void forgetPickedCard(card.id);
    dispatch(removeCreditCard(card.id));
  }

  function deleteCreditCard() {
    if (selectIsCardChanging(getState())) return;
    confirmOnce(texts.removeCreditCardTitle, texts.removeCreditCardText, remove, { cancelable: true });
  }

  return routeTo('CardSettings', { card, deleteCreditCard });
}

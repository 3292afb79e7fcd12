import { Platform } from 'react-native';
import type { PaymentMethod } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { showAlert } from '@/platform/alert/alert';
import { keepPickedCard } from '../cards/pickedCard';
import { cardSettingsRoute } from '../navigation/cardSettingsRoute';
import { selectRefusedMethods } from '../state/cartCardSelectors';
import { closeCardIo, getCreditCards, selectCreditCard } from '../state/creditCardActions';
import { selectPaymentMethod } from '../state/paymentMethodActions';

/** What the guest can do on the list of cards. A second press finds another page on top, and does nothing. */
export function useCardList(screen: ScreenProps<'SelectCreditCard'>) {
  const { route, navigator } = screen;
  const store = useAppStore();
  const { dispatch, getState } = store;

  return {
    refresh: () => void dispatch(getCreditCards()),

    selectCard(card: PaymentMethod) {
      if (!isOnTop(screen)) return;
      if (selectRefusedMethods(getState()).includes(card.methodCode))
        return showAlert(texts.notAllowedCcTitle, texts.notAllowedCcText);

      if (route.onSelectCc) route.onSelectCc(card);
      else {
        dispatch(selectCreditCard(card));
        dispatch(selectPaymentMethod(card));
      }
      void keepPickedCard(card);
      navigator.pop();
    },

    openSettings(card: PaymentMethod) {
      openingOnce(screen).push(cardSettingsRoute(store, card));
    },

    addCard() {
      if (!isOnTop(screen)) return;
      const profile = selectUserProfile(getState());
      if (profile?.firstName && profile.lastName && profile.email && profile.phone) {
        if (Platform.OS === 'ios') dispatch(closeCardIo());
        navigator.push(routeTo('RegisterCreditCard'));
      } else {
        showAlert(texts.redirectToProfileTitle, texts.redirectToProfileText);
        navigator.push(routeTo('UserProfileContainer'));
      }
    },
  };
}

import { ScrollView, View } from 'react-native';
import type { PaymentMethod } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useOutcomeToast } from '@/core/navigation/useOutcomeToast';
import { useAppSelector } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Text } from '@/ui/Text';
import { CreditCardItem } from '../components/CreditCardItem';
import { stylize, stylizeConst } from '../components/creditCardStyles';
import { useCardList } from '../hooks/useCardList';
import type { ListType } from '../rules/listTypes';
import { selectCardListStatus, selectStoredCards } from '../state/cartCardSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SelectCreditCard: {
      listType: ListType;
      /** Takes the picked card in place of the cart. The page closes itself afterwards. */
      onSelectCc?: (card: PaymentMethod) => void;
    };
  }
}

/** The guest's stored cards: to pick one, to open its settings or to add another. */
export function SelectCreditCard(screen: ScreenProps<'SelectCreditCard'>) {
  const cards = useAppSelector(selectStoredCards);
  const refreshing = isLoading(useAppSelector(selectCardListStatus));
  const { refresh, selectCard, openSettings, addCard } = useCardList(screen);

  useOutcomeToast(screen, selectCardListStatus, {
    success: texts.refreshCCSuccess,
    failure: texts.refreshCCFail,
  });

  return (
    <View style={stylize('pageContainer')}>
      <Text role="heading" style={stylize('pageTitle')}>
        {texts.creditCards}
      </Text>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={refresh} {...refreshColorsOf(stylizeConst)} />
        }
      >
        {cards.length === 0 && <Text style={stylize('emptyListText')}>{texts.noCreditCards}</Text>}
        {cards.map(card => (
          <CreditCardItem
            key={card.id}
            card={card}
            listType={screen.route.listType}
            selectCard={selectCard}
            openSettings={openSettings}
          />
        ))}
      </ScrollView>
      <SubmitButton buttonText={texts.registerNewCardButton} onPress={addCard} />
    </View>
  );
}

import { useLayoutEffect, useRef } from 'react';
import { TextInput, View } from 'react-native';
import type { PaymentMethod } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { styles } from '@/theme/styles';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { FixedHeightScrollView } from '@/ui/layout/FixedHeightScrollView';
import { Text } from '@/ui/Text';
import { stylize } from '../components/creditCardStyles';
import { changeCardData, saveCardSettings, setCardData } from '../state/creditCardActions';
import {
  selectCardSettings,
  selectIsCardChanging,
  selectRemoveCardStatus,
  selectSaveCardStatus,
} from '../state/creditCardSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** `cardSettingsRoute` makes both. */
    CardSettings: { card: PaymentMethod; deleteCreditCard: () => void };
  }
}

/** Names a card; the app bar's button removes it. Workers take the new list, and tell of a failure. */
export function CardSettings(screen: ScreenProps<'CardSettings'>) {
  const { card } = screen.route;
  const { dispatch, getState } = useAppStore();
  const { cardName } = useAppSelector(selectCardSettings);
  const changing = useAppSelector(selectIsCardChanging);

  useLayoutEffect(() => {
    dispatch(setCardData(card));
    return () => keyboard.dismiss();
  }, [dispatch, card]);

  // The late answer about a card whose page the guest has left doesn't close this one.
  const askedHere = useRef(false);
  useStoreChange(selectIsCardChanging, now => (askedHere.current ||= now));
  const close = () => askedHere.current && isOnTop(screen) && screen.navigator.pop();
  useRequestOutcome(selectSaveCardStatus, { onSuccess: close });
  useRequestOutcome(selectRemoveCardStatus, { onSuccess: close });

  function save() {
    if (isOnTop(screen) && !selectIsCardChanging(getState()))
      dispatch(saveCardSettings(selectCardSettings(getState())));
  }

  return (
    <View style={stylize('pageContainer')}>
      <FixedHeightScrollView>
        <Text role="heading" style={stylize('pageTitle')}>
          {texts.creditCardNameInputLabel}
        </Text>
        <Text style={stylize('cardSettingsLabelText')}>{texts.creditCardSettingsPageDescription}</Text>
        <View style={stylize('cardSettingPageContent')}>
          <View style={styles().borderIOS}>
            <TextInput
              aria-label={texts.creditCardNameInputLabel}
              placeholder={texts.creditCardNameInputLabel}
              placeholderTextColor={stylize('cardNameInputPlaceholder').color}
              returnKeyType="done"
              style={stylize('cardNameInputText')}
              value={cardName ?? ''}
              onChangeText={name => dispatch(changeCardData(name, 'cardName'))}
              onSubmitEditing={save}
            />
          </View>
        </View>
      </FixedHeightScrollView>
      <SubmitButton isLoading={changing} onPress={save} />
    </View>
  );
}

import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import type { TypedCard } from '@/platform/cardPayment/readCard';
import type { EnteredCard } from '@/platform/cardTokeniser/contract';
import { keyboard } from '@/platform/keyboard/keyboard';
import { toast } from '@/platform/toast/toast';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { CardScannerWindow } from '@/ui/system/CardScannerWindow';
import { useCardScan } from '../hooks/useCardScan';
import { asEntered, isCardDataValid, noCard, withTyped } from '../rules/cardFields';
import { isRefusedNumber } from '../rules/cardNumber';
import { CardDataInput } from './CardDataInput';
import { stylize } from './cardEntryStyles';
import { CardPageText } from './CardPageText';

/** Where a card is typed or scanned. It lives only here: never in an action, a route or storage. */
export function CardEntry({ busy, onSave }: { busy: boolean; onSave: (card: EnteredCard) => void }) {
  const [card, setCard] = useState(noCard);

  function change(next: TypedCard) {
    const refused = isRefusedNumber(next.number);
    if (refused) toast.show(texts.stripeTypeCardAttention);
    setCard(refused ? noCard : next);
  }
  useCardScan(number => change(withTyped(noCard, 'number', number)));

  function save() {
    keyboard.dismiss();
    onSave(asEntered(card));
  }

  return (
    <View style={stylize('pageContainer')}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <CardDataInput card={card} editable={!busy} onChange={change} />
        <CardPageText
          text={texts.paymentProviderText}
          textStyle={stylize('description')}
          containerStyle={stylize('descriptionContainer')}
        />
      </ScrollView>
      <SubmitButton notActive={!isCardDataValid(card)} isLoading={busy} onPress={save} />
      <CardScannerWindow />
    </View>
  );
}

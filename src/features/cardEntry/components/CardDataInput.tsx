import { useRef, useState } from 'react';
import { Animated, TextInput, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import type { CardField, TypedCard } from '@/platform/cardPayment/readCard';
import { Text } from '@/ui/Text';
import { useKeyboardShrink } from '../hooks/useKeyboardShrink';
import { CARD_FIELDS, fieldAfterSubmit, fieldAfterTyping, statusOf, withTyped } from '../rules/cardFields';
import { brandOf, isRefusedNumber } from '../rules/cardNumber';
import { stylize } from './cardEntryStyles';
import { CardPicture } from './CardPicture';

type CardDataInputProps = { card: TypedCard; editable: boolean; onChange: (card: TypedCard) => void };

/** The card's picture above its three fields. */
export function CardDataInput({ card, editable, onChange }: CardDataInputProps) {
  const [focused, setFocused] = useState<CardField>();
  const inputs = useRef<Partial<Record<CardField, TextInput | null>>>({});
  const shrink = useKeyboardShrink();
  const labels = { number: texts.cardNumberLabel, expiry: texts.cardExpiryLabel, cvc: texts.cardCvcLabel };

  const focus = (field?: CardField) => field && inputs.current[field]?.focus();
  function type(field: CardField, text: string) {
    const next = withTyped(card, field, text);
    onChange(next);
    if (!isRefusedNumber(next.number)) focus(fieldAfterTyping(card, next, field));
  }

  return (
    <Animated.View style={shrink}>
      <CardPicture card={card} focused={focused} brand={card.number ? brandOf(card.number) : undefined} />
      <View style={stylize('fields')}>
        {CARD_FIELDS.map(field => (
          <View key={field} style={stylize(field === 'number' ? 'wideField' : 'halfField')}>
            <Text style={stylize('label')}>{labels[field]}</Text>
            <TextInput
              ref={input => void (inputs.current[field] = input)}
              aria-label={labels[field]}
              value={card[field]}
              editable={editable}
              autoFocus={field === 'number' && editable}
              inputMode="numeric"
              autoComplete="off"
              autoCorrect={false}
              submitBehavior="submit"
              style={[stylize('input'), statusOf(card, field) === 'invalid' && stylize('invalid')]}
              onChangeText={text => type(field, text)}
              onFocus={() => setFocused(field)}
              onBlur={() => setFocused(now => (now === field ? undefined : now))}
              onSubmitEditing={() => focus(fieldAfterSubmit(card, field))}
            />
          </View>
        ))}
      </View>
    </Animated.View>
  );
}

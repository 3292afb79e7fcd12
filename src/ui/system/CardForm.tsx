/*
 * Takes a card's data, or the consent to use a stored card, and confirms or cancels the given run.
 * Each change is brought into shape and kept in state; it is checked only on confirming. A mistake
 * then marks one field and leaves the form open, while good data goes to `confirmRun` and locks
 * the confirm button. Cancelling stays possible until the run is the reported one.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  ScrollView,
  StyleSheet,
  TextInput,
  View,
  type TextInputProps,
} from 'react-native';
import { numberText } from '@/core/texts/numberText';
import { texts } from '@/core/texts/texts';
import { cancelRun, confirmRun, reportedRun, type CardRun } from '@/platform/cardPayment/cardPayment';
import { readCard, type CardField, type TypedCard } from '@/platform/cardPayment/readCard';
import { floating, systemLook } from '@/platform/systemLook';
import { useWatched } from '@/platform/watched';
import { Text } from '@/ui/Text';

/** With this security code the bank declines. */
const decliningCode = '000';

/**
 * Drops its own spaces first, so it can work on its own output again. `12345` becomes `1234 5`,
 * but `1234` gets no space at its end: one put there would come back whenever the guest deletes
 * it. Digits after the sixteenth are cut off.
 */
const inGroups = (number: string) =>
  number
    .replace(/\D/g, '')
    .slice(0, 16)
    .replace(/(\d{4})(?=\d)/g, '$1 ');

/**
 * The slash comes with the third digit: `12` stays, `123` becomes `12/3`. `12/34` no longer
 * matches and passes unchanged, and a pasted `12345` ends as `12/34`.
 */
const withSlash = (expiry: string) => expiry.replace(/^(\d{2})(\d)/, '$1/$2').slice(0, 5);

/**
 * Only the euro gets a sign; any other currency shows its code.
 */
function priceOf({ amount, currencyCode }: NonNullable<CardRun['order']>) {
  return `${numberText(amount, 2)} ${currencyCode === 'EUR' ? '€' : currencyCode}`;
}

export const headingOf = ({ registersCard }: CardRun) =>
  registersCard ? texts.pageTitle_RegisterCreditCard : texts.cardPaymentTitle;

/** What is typed here is kept nowhere else. */
export function CardForm({ run }: { run: CardRun }) {
  // A stored card leaves out the fields for number and expiry, so their state stays empty and
  // `readCard` is not asked.
  const { order, storedCard } = run;
  const [card, setCard] = useState<TypedCard>({ number: '', expiry: '', cvc: '' });
  // At most one field is marked at a time; its name is also the key of the message.
  const [wrong, setWrong] = useState<CardField>();
  // Nothing here sets it back to `false`: after a confirm that passed the checks, the form takes
  // no other.
  const [working, setWorking] = useState(false);
  // Compared by identity, so the report of another run doesn't lock this form's cancel button.
  const isReported = useWatched(reportedRun) === run;
  // A change in any field removes the mark, even if another field was wrong.
  const set = (change: Partial<TypedCard>) => {
    setCard({ ...card, ...change });
    setWrong(undefined);
  };

  const confirm = () => {
    // The disabled button isn't enough, because submitting from a field's keyboard calls this too.
    if (working) return;
    // The declining code has three digits and so passes the stored card's check below: it goes out
    // as `declined`, not as a typing mistake.
    const declined = card.cvc === decliningCode;
    if (storedCard) {
      // `maxLength` only limits the top, so `12` or `1a2` gets as far as this line.
      if (run.cvcRequired && !/^\d{3}$/.test(card.cvc)) return setWrong('cvc');
      void confirmRun(run, { declined });
    } else {
      // A string names the wrong field; anything else is the card's facts, ready for the run.
      const facts = readCard(card);
      if (typeof facts === 'string') return setWrong(facts);
      void confirmRun(run, { card: facts, declined });
    }
    // Set only past the checks. Any earlier, a typing mistake would lock the form for good.
    setWorking(true);
  };

  return (
    <View style={styles.around}>
      <View style={styles.form}>
        {/* Over the keyboard the fields scroll, and the buttons stay in sight. */}
        <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
          <Text role="heading" style={styles.title}>
            {headingOf(run)}
          </Text>
          {storedCard ? (
            <Text style={styles.storedCard}>
              {[storedCard.cardName, storedCard.methodName, storedCard.expiry].filter(Boolean).join(' · ')}
            </Text>
          ) : (
            <>
              <Field
                label={texts.cardNumberLabel}
                value={card.number}
                autoComplete="cc-number"
                onChangeText={number => set({ number: inGroups(number) })}
                onSubmitEditing={confirm}
              />
              <Field
                label={texts.cardExpiryLabel}
                value={card.expiry}
                autoComplete="cc-exp"
                onChangeText={expiry => set({ expiry: withSlash(expiry) })}
                onSubmitEditing={confirm}
              />
            </>
          )}
          {(!storedCard || run.cvcRequired) && (
            <Field
              label={texts.cardCvcLabel}
              value={card.cvc}
              autoComplete="cc-csc"
              maxLength={3}
              secureTextEntry
              onChangeText={cvc => set({ cvc })}
              onSubmitEditing={confirm}
            />
          )}
          <Text style={styles.hint}>{texts.practiceTerminalText}</Text>
        </ScrollView>
        {wrong && (
          <Text role="alert" style={styles.wrong}>
            {texts.wrongCardData[wrong]}
          </Text>
        )}
        <View style={styles.buttons}>
          <Pressable
            role="button"
            style={[styles.button, isReported && styles.gone]}
            disabled={isReported}
            onPress={() => cancelRun(run)}
          >
            <Text style={styles.cancelText}>{texts.cancel}</Text>
          </Pressable>
          <Pressable
            role="button"
            style={[styles.button, styles.confirm]}
            disabled={working}
            onPress={confirm}
          >
            {working ? (
              <ActivityIndicator color={systemLook.surface} />
            ) : (
              <Text style={styles.confirmText}>
                {run.registersCard
                  ? texts.saveCardButton
                  : [texts.payButton, order && priceOf(order)].filter(Boolean).join(' ')}
              </Text>
            )}
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/**
 * The visible label isn't tied to the input, so screen readers get it by `aria-label`. The
 * caller's props come last and can replace the defaults, such as the numeric keyboard.
 */
function Field({ label, ...input }: TextInputProps & { label: string }) {
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <TextInput aria-label={label} inputMode="numeric" style={styles.input} {...input} />
    </View>
  );
}

/**
 * `flexShrink` lets the form give way when there is little height; the scrolling fields then take
 * up the loss.
 */
const styles = StyleSheet.create({
  around: { flex: 1, justifyContent: 'center', padding: 24 },
  form: {
    ...floating,
    flexShrink: 1,
    gap: 14,
    padding: 20,
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
  },
  // Browsers draw a ring round the focused field, which needs room.
  fields: { gap: 14, padding: 4 },
  title: { color: systemLook.text, fontSize: systemLook.titleSize, fontWeight: '600' },
  storedCard: { color: systemLook.text, fontSize: systemLook.textSize },
  label: { color: systemLook.quietText, fontSize: systemLook.smallTextSize, marginBottom: 4 },
  input: {
    borderColor: systemLook.line,
    borderRadius: 8,
    borderWidth: 1,
    color: systemLook.text,
    fontSize: 16,
    paddingHorizontal: 12,
    paddingVertical: 11,
  },
  wrong: { color: systemLook.danger, fontSize: systemLook.textSize, paddingHorizontal: 4 },
  hint: { color: systemLook.quietText, fontSize: systemLook.smallTextSize, lineHeight: 18 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 4,
  },
  button: { borderRadius: 22, justifyContent: 'center', minHeight: 44, paddingHorizontal: 4 },
  gone: { opacity: 0.3 },
  confirm: { backgroundColor: systemLook.text, minWidth: 140, paddingHorizontal: 16, alignItems: 'center' },
  confirmText: { color: systemLook.surface, fontSize: systemLook.textSize, fontWeight: '600' },
  cancelText: { color: systemLook.quietText, fontSize: systemLook.textSize },
});

import { useEffect, useState, type ReactNode } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { TextLinkButton } from '@/ui/buttons/TextLinkButton';
import { Text } from '@/ui/Text';
import type { SsnRegistration } from '../hooks/useSsnRegistration';
import { _validateSsn } from '../rules/ssnEntry';
import { SsnDigitBox } from './SsnDigitBox';
import { SsnNumPad } from './SsnNumPad';
import { keyboardHeight, stylize } from './ssnStyles';

type SsnFormProps = {
  registration: SsnRegistration;
  head: ReactNode;
  description: string;
  legalInstruction: string;
  termsLink: string;
  onTermsPress: () => void;
  onSubmit: () => void;
  /** Below the link to the terms. */
  children?: ReactNode;
};

/** The boxes of an identity number among a provider's texts, over the button and the number pad. */
export function SsnForm({ registration, ...form }: SsnFormProps) {
  const { entry, sending, focus, onNumPress, onBackspacePress } = registration;
  const complete = _validateSsn(entry);
  const padShown = entry.focused !== null && !sending;

  const [padHeight] = useState(() => new Animated.Value(keyboardHeight));
  useEffect(() => {
    const toValue = padShown ? keyboardHeight : 0;
    const slide = Animated.timing(padHeight, { toValue, duration: 200, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [padHeight, padShown]);

  return (
    <View style={stylize('pageContainer')}>
      <ScrollView>
        {form.head}
        <Text style={stylize('description')}>{form.description}</Text>
        <View role="group" aria-label={texts.socialSecurityNumberTitle} style={stylize('boxes')}>
          {entry.boxes.map(({ value, disabled }, index) => (
            <SsnDigitBox
              key={index}
              value={value}
              label={`${index + 1}/${entry.boxes.length}`}
              focused={index === entry.focused}
              disabled={disabled}
              onFocus={() => focus(index)}
            />
          ))}
        </View>
        <Text style={stylize('description')}>{form.legalInstruction}</Text>
        <TextLinkButton
          text={form.termsLink}
          style={stylize('termsLink')}
          textStyle={stylize('termsLinkText')}
          onPress={form.onTermsPress}
        />
        {form.children}
      </ScrollView>
      <SubmitButton
        buttonText={texts.socialSecurityNumberSaveButtonText}
        style={stylize('submitButton')}
        isLoading={sending}
        notActive={!complete}
        disableIcon={!complete}
        onPress={form.onSubmit}
      />
      <Animated.View aria-hidden={!padShown} style={[stylize('padWindow'), { height: padHeight }]}>
        <SsnNumPad onNumPress={onNumPress} onBackspacePress={onBackspacePress} />
      </Animated.View>
    </View>
  );
}

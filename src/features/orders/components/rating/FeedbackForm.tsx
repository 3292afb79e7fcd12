/*
 * Draws a feedback form whose send button stays below the scrolling part. It keeps no state: text
 * and sending come from the parent, and typing and pressing go back through callbacks.
 */
import type { ReactNode } from 'react';
import { TextInput, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { FixedHeightScrollView } from '@/ui/layout/FixedHeightScrollView';
import { Text } from '@/ui/Text';
import { feedbackFormStyles } from './feedbackFormStyles';

type FeedbackFormProps = {
  /**
   * Limited to the keys of feedbackFormStyles, so a section without styles there doesn't compile.
   */
  section: keyof typeof feedbackFormStyles;
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Shows as the button's loading state; the field itself stays editable meanwhile.
   */
  sending: boolean;
  onSend: () => void;
  /** Stands above the title. */
  children?: ReactNode;
};

/** A page that is one large field and its button. */
export function FeedbackForm({ section, text, onChangeText, sending, onSend, children }: FeedbackFormProps) {
  const { stylize } = feedbackFormStyles[section];
  // placeholderTextColor is a prop and not a style, so its colour is taken out of the placeholder
  // entry. The button is inactive just for an empty text; a single space already activates it.
  return (
    <View style={stylize('pageContainer')}>
      <FixedHeightScrollView>
        {children}
        <Text role="heading" style={stylize('pageTitle')}>
          {texts.instantFeedbackPageNavTitle}
        </Text>
        <Text style={stylize('description')}>{texts.giveFeedbackText}</Text>
        <TextInput
          multiline
          underlineColorAndroid="transparent"
          aria-label={texts.giveFeedbackPlaceholder}
          placeholder={texts.giveFeedbackPlaceholder}
          placeholderTextColor={stylize('placeholder').color}
          style={stylize('textArea')}
          value={text}
          onChangeText={onChangeText}
        />
      </FixedHeightScrollView>
      <SubmitButton
        buttonText={texts.sendFeedBackButtonText}
        style={stylize('saveButton')}
        notActive={!text}
        isLoading={sending}
        onPress={onSend}
      />
    </View>
  );
}

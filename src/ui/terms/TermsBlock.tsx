import { View } from 'react-native';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { TextLinkButton } from '../buttons/TextLinkButton';
import { TermsCheckboxRow, type TermsCheckboxRowProps } from './TermsCheckboxRow';
import { stylize } from './termsStyles';

/** The link to the service's terms over the box that accepts them. A brand may do without both. */
export function TermsBlock({ onLinkPress, ...row }: TermsCheckboxRowProps & { onLinkPress: () => void }) {
  if (!config.acceptTermsCheckbox) return null;
  return (
    <View style={stylize('termsBlock')}>
      <TextLinkButton text={texts.readTerms} style={stylize('termsLink')} onPress={onLinkPress} />
      <TermsCheckboxRow {...row} />
    </View>
  );
}

import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { KitCheckBox } from '@/ui/secondKit/KitCheckBox';
import { LinkButton } from '@/ui/secondKit/LinkButton';
import { termsCheckboxBlock } from '@/ui/secondKit/termsCheckboxBlock';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './newTermsStyles';

type NewTermsBlockProps = {
  termsStatus: boolean;
  onTermsStatusChanged: (accepted: boolean) => void;
  onLinkPress: () => void;
};

export function NewTermsBlock({ termsStatus, onTermsStatusChanged, onLinkPress }: NewTermsBlockProps) {
  return (
    <View style={stylize('termsBlockStyle')}>
      <LinkButton text={texts.readTerms} textStyle={stylize('termsLinkStyle')} onPress={onLinkPress} />
      <View style={termsCheckboxBlock}>
        <KitCheckBox
          name="acceptTerms"
          aria-label={texts.signInTermsDescription}
          checked={termsStatus}
          onChange={onTermsStatusChanged}
          fillColor={stylizeConst('CHECKBOX_FILL_COLOR')}
          borderOnColor={stylizeConst('CHECKBOX_BORDER_ON_COLOR')}
          borderOffColor={stylizeConst('CHECKBOX_BORDER_OFF_COLOR')}
        />
        <Text style={stylize('termsCheckboxLabelStyle')}>{texts.signInTermsDescription}</Text>
      </View>
    </View>
  );
}

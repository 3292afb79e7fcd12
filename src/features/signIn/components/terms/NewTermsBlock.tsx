import { Animated, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { KitCheckBox } from '@/ui/secondKit/KitCheckBox';
import { LinkButton } from '@/ui/secondKit/LinkButton';
import { termsCheckboxBlock } from '@/ui/secondKit/termsCheckboxBlock';
import { getCheckboxAnimation, getTermsTextAnimation } from '@/ui/terms/termsPulse';
import { stylize, stylizeConst } from './newTermsStyles';

type NewTermsBlockProps = {
  termsStatus: boolean;
  onTermsStatusChanged: (accepted: boolean) => void;
  onLinkPress: () => void;
  /** Run it with `animateTermsCheckbox`. */
  animatedValue?: Animated.Value;
};

export function NewTermsBlock({
  termsStatus,
  onTermsStatusChanged,
  onLinkPress,
  animatedValue,
}: NewTermsBlockProps) {
  return (
    <View style={stylize('termsBlockStyle')}>
      <LinkButton text={texts.readTerms} textStyle={stylize('termsLinkStyle')} onPress={onLinkPress} />
      <View style={[termsCheckboxBlock, stylize('belowLink')]}>
        <Animated.View style={animatedValue && getCheckboxAnimation(animatedValue)}>
          <KitCheckBox
            name="acceptTerms"
            aria-label={texts.signInTermsDescription}
            checked={termsStatus}
            onChange={onTermsStatusChanged}
            fillColor={stylizeConst('CHECKBOX_FILL_COLOR')}
            borderOnColor={stylizeConst('CHECKBOX_BORDER_ON_COLOR')}
            borderOffColor={stylizeConst('CHECKBOX_BORDER_OFF_COLOR')}
          />
        </Animated.View>
        <Animated.Text
          allowFontScaling={false}
          style={[stylize('termsCheckboxLabelStyle'), animatedValue && getTermsTextAnimation(animatedValue)]}
        >
          {texts.signInTermsDescription}
        </Animated.Text>
      </View>
    </View>
  );
}

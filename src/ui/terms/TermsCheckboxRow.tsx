import { Animated, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { UI_Checkbox } from '../form/UI_Checkbox';
import { getCheckboxAnimation, getTermsTextAnimation } from './termsPulse';
import { stylize } from './termsStyles';

export type TermsCheckboxRowProps = {
  termsStatus: boolean;
  /** Told of every tap; the caller decides whether it ticks the box. */
  onTermsStatusChanged: (accepted: boolean) => void;
  /** Run it with `animateTermsCheckbox`. */
  termsAnimation?: Animated.Value;
};

/** The box by which a guest accepts terms, and its label. */
export function TermsCheckboxRow({
  termsStatus,
  onTermsStatusChanged,
  termsAnimation,
}: TermsCheckboxRowProps) {
  return (
    <View style={stylize('acceptTermsCheckboxRow')}>
      <Animated.View style={[stylize('checkbox'), termsAnimation && getCheckboxAnimation(termsAnimation)]}>
        <UI_Checkbox
          name="acceptTerms"
          aria-label={texts.signInTermsDescription}
          checked={termsStatus}
          onChange={onTermsStatusChanged}
        />
      </Animated.View>
      <Animated.Text
        allowFontScaling={false}
        style={[stylize('termsLinkLabel'), termsAnimation && getTermsTextAnimation(termsAnimation)]}
      >
        {texts.signInTermsDescription}
      </Animated.Text>
    </View>
  );
}

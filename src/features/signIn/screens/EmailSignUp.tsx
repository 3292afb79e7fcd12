import { View } from 'react-native';
import { validateEmail } from '@/core/helpers/validateEmail';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { selectCurrentTermsVersion } from '@/features/account/state/profileSelectors';
import { keyboard } from '@/platform/keyboard/keyboard';
import { styles } from '@/theme/styles';
import { TavleroInput } from '@/ui/form/TavleroInput';
import { FixedHeightScrollView } from '@/ui/layout/FixedHeightScrollView';
import { EmailSubmitButton } from '../components/EmailSubmitButton';
import { stylize, stylizeConst } from '../components/signUpStyles';
import { SignUpTitleBlock } from '../components/SignUpTitleBlock';
import { setEmail, setEmailValid, verifyEmail } from '../state/signUpActions';
import * as signUp from '../state/signUpSelectors';

/** Asks for the address that the link is sent to. */
export function EmailSignUp(page: ScreenProps<'EmailSignUp'>) {
  const { dispatch, getState } = useAppStore();
  const email = useAppSelector(signUp.selectEmailText);
  const isValid = useAppSelector(signUp.selectEmailTextValid);
  const isLoading = useAppSelector(signUp.selectEmailVerifying);

  const change = (text: string) => {
    dispatch(setEmail(text));
    dispatch(setEmailValid(validateEmail(text)));
  };
  const signIn = () => {
    if (!isValid || signUp.selectEmailVerifying(getState())) return;
    dispatch(verifyEmail({ email, termsAcceptedVersion: selectCurrentTermsVersion(getState()) }));
  };

  useRequestOutcome(signUp.selectVerifyEmailStatus, {
    onSuccess() {
      if (!isOnTop(page)) return;
      keyboard.dismiss();
      page.navigator.pop();
    },
  });

  return (
    <View style={stylize('pageContainer')}>
      <FixedHeightScrollView containerStyle={stylize('emailSignUpContainer')}>
        <SignUpTitleBlock title={texts.signUpByEmailTitle} description={texts.signUpByEmailDescription} />
        <View style={stylize('emailInputFrame')}>
          <TavleroInput
            aria-label={texts.email}
            frame={styles().borderIOS}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            underlineColorAndroid={stylizeConst('COLOR_UNDERLINE_EMAIL_INPUT')}
            style={stylize('emailInput')}
            value={email}
            onChangeText={change}
            onSubmitEditing={signIn}
          />
        </View>
      </FixedHeightScrollView>
      <EmailSubmitButton sendEmail={signIn} emailIsValid={isValid} isLoading={isLoading} />
    </View>
  );
}

import { useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { redrawPages } from '@/core/navigation/redrawPages';
import { routeTo } from '@/core/navigation/routeTo';
import { unblockPageWithShadow } from '@/core/navigation/uiReducer';
import { selectAppLanguage } from '@/core/session/appSettingsReducer';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { windowSize } from '@/platform/windowSize/windowSize';
import { nativeDriver } from '@/ui/animationDriver';
import { TermsBlock } from '@/ui/terms/TermsBlock';
import { animateTermsCheckbox } from '@/ui/terms/termsPulse';
import { EmailSentBlock } from '../components/EmailSentBlock';
import { SignUpByEmailRow } from '../components/SignUpByEmailRow';
import { stylize } from '../components/signUpStyles';
import { SignUpTitleBlock } from '../components/SignUpTitleBlock';
import { SignUpWelcomeBlock } from '../components/SignUpWelcomeBlock';
import { useAccountData } from '../hooks/useAccountData';
import { along, useMotion } from '../hooks/useMotion';
import { useVerificationPoll } from '../hooks/useVerificationPoll';
import { setTermsAccept } from '../state/signUpActions';
import { selectTermsAccepted } from '../state/signUpSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SignInPage: {
      /** The profile has an address that was never confirmed. */
      oldUserEmail?: string | null;
      /** How far the page had got before it was made anew for another language. */
      stateResetProps?: { finalizeVerification: boolean };
    };
  }
}

/** From the terms to the mail, and from its link to the welcome. */
export function SignInPage(page: ScreenProps<'SignInPage'>) {
  const { navigator, route } = page;
  const dispatch = useAppDispatch();
  const termsAccepted = useAppSelector(selectTermsAccepted);
  const [termsAnimation] = useState(() => new Animated.Value(0));
  const [verified, setVerified] = useState(Boolean(route.stateResetProps?.finalizeVerification));
  const [welcoming, setWelcoming] = useState(verified);
  const accountData = useAccountData(verified);

  useVerificationPoll(() => {
    dispatch(unblockPageWithShadow());
    setVerified(true);
  });
  const exit = useMotion(
    verified,
    value => Animated.timing(value, { toValue: 1, duration: 400, ...nativeDriver }),
    () => setWelcoming(true),
  );
  useStoreChange(selectAppLanguage, () =>
    redrawPages(navigator, other =>
      other.title === 'SignInPage'
        ? { ...other, stateResetProps: { finalizeVerification: verified } }
        : other,
    ),
  );

  const open = openingOnce(page).push;
  const openTerms = () => open(routeTo('TermsOfConditionsPage', { termsAccepted }));
  const signUpByEmail = () => {
    if (termsAccepted) return open(routeTo('EmailSignUp'));
    toast.show(texts.termsAcceptionWarning);
    animateTermsCheckbox(termsAnimation);
  };

  if (welcoming) {
    return (
      <View style={stylize('pageContainer')}>
        <SignUpWelcomeBlock
          stage={accountData.stage}
          loadStartData={accountData.load}
          onButtonPress={() => isOnTop(page) && navigator.replace(routeTo('UserProfilePage'))}
        />
      </View>
    );
  }
  const translateY = along(exit, 0, windowSize.get().height);
  return (
    <View style={stylize('pageContainer')}>
      <Animated.View style={[stylize('fullSize'), { transform: [{ translateY }] }]}>
        <ScrollView>
          <SignUpTitleBlock
            style={[stylize('pagePadding'), stylize('verifyTitle')]}
            title={texts.signInTitle}
            description={route.oldUserEmail ? texts.signInOldUser : texts.signInDescription}
          />
          <SignUpByEmailRow signUpByEmail={signUpByEmail} />
          <TermsBlock
            termsStatus={termsAccepted}
            termsAnimation={termsAnimation}
            onLinkPress={openTerms}
            // Only the terms page ticks the box.
            onTermsStatusChanged={() => (termsAccepted ? dispatch(setTermsAccept(false)) : openTerms())}
          />
          <EmailSentBlock />
        </ScrollView>
      </Animated.View>
    </View>
  );
}

import { useState } from 'react';
import { Animated, View } from 'react-native';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { sendSsn } from '@/features/cart/state/cartActions';
import { selectSsnError, selectSsnSent } from '@/features/cart/state/cartSelectors';
import { PaymentLogo } from '@/features/payments/components/PaymentLogo';
import { toast } from '@/platform/toast/toast';
import { TermsCheckboxRow } from '@/ui/terms/TermsCheckboxRow';
import { animateTermsCheckbox } from '@/ui/terms/termsPulse';
import { SsnForm } from '../components/SsnForm';
import { stylize } from '../components/ssnStyles';
import { useSsnRegistration } from '../hooks/useSsnRegistration';

/** Adds the invoice to the guest's ways to pay. */
export function RegisterSsnPage(screen: ScreenProps<'RegisterSsnPage'>) {
  const [termsAccepted, setTermsAccepted] = useState(!config.acceptTermsCheckbox);
  const [termsAnimation] = useState(() => new Animated.Value(0));
  const registration = useSsnRegistration(screen, {
    inputs: config.UI_CONFIG.SsnRegisterPage.SSN_INPUTS,
    request: sendSsn,
    selectSent: selectSsnSent,
    selectError: selectSsnError,
    addedText: texts.ssnAddedSuccessfully,
    blursOnFailure: true,
  });

  const onAcceptTermsDenied = () =>
    animateTermsCheckbox(termsAnimation, () => toast.show(texts.termsAcceptionWarning));

  return (
    <SsnForm
      registration={registration}
      head={
        <View style={stylize('logo')}>
          <PaymentLogo service="afterPay" />
        </View>
      }
      description={texts.afterPayShortDescription}
      legalInstruction={texts.afterPayLegalInstruction}
      termsLink={texts.afterPayTermsLink}
      onTermsPress={() => registration.openTerms(texts.afterPayTermsUrl, texts.afterPayTermsTitle)}
      onSubmit={termsAccepted ? registration.send : onAcceptTermsDenied}
    >
      <View style={stylize('termsBlock')}>
        <TermsCheckboxRow
          termsStatus={termsAccepted}
          termsAnimation={termsAnimation}
          onTermsStatusChanged={setTermsAccepted}
        />
      </View>
    </SsnForm>
  );
}

import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { sendEurolan } from '@/features/cart/state/cartActions';
import { selectEurolanError, selectEurolanSent } from '@/features/cart/state/cartSelectors';
import { Text } from '@/ui/Text';
import { SsnForm } from '../components/SsnForm';
import { stylize } from '../components/ssnStyles';
import { useSsnRegistration } from '../hooks/useSsnRegistration';

/** Adds the consumer loan to the guest's ways to pay. */
export function RegisterEurolanPage(screen: ScreenProps<'RegisterEurolanPage'>) {
  const registration = useSsnRegistration(screen, {
    inputs: config.UI_CONFIG.EurolanRegisterPage.EUROLAN_INPUTS,
    request: sendEurolan,
    selectSent: selectEurolanSent,
    selectError: selectEurolanError,
    addedText: texts.eurolanAddedSuccessfully,
  });

  return (
    <SsnForm
      registration={registration}
      head={
        <Text role="heading" style={stylize('pageTitle')}>
          {texts.eurolanTitle}
        </Text>
      }
      description={texts.eurolanShortDescription}
      legalInstruction={texts.eurolanLegalInstruction}
      termsLink={texts.eurolanTermsLink}
      onTermsPress={() => registration.openTerms(texts.eurolanTermsUrl)}
      onSubmit={registration.send}
    />
  );
}

/*
 * Passes the e-mail label to a RisingButton and keeps it inactive while the address isn't valid;
 * checking and sending are the caller's work.
 */
import { texts } from '@/core/texts/texts';
import { RisingButton } from './RisingButton';

type EmailSubmitButtonProps = { sendEmail: () => void; emailIsValid: boolean; isLoading: boolean };

export function EmailSubmitButton({ sendEmail, emailIsValid, isLoading }: EmailSubmitButtonProps) {
  return (
    <RisingButton
      friction={5}
      buttonText={texts.signUpByEmailButton}
      notActive={!emailIsValid}
      isLoading={isLoading}
      onPress={sendEmail}
    />
  );
}

/*
 * Tells the guest where the mail went and lets them have it sent again. The address in the store
 * decides whether the block is drawn and starts its motion. The link dispatches a resend, and the
 * outcome comes back through the store as a flag or a count of failures, each answered with a
 * toast.
 */
import { useEffect } from 'react';
import { Animated } from 'react-native';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { windowSize } from '@/platform/windowSize/windowSize';
import { spring } from '@/ui/animationDriver';
import { TextLinkButton } from '@/ui/buttons/TextLinkButton';
import { Text } from '@/ui/Text';
import { along, useMotion } from '../hooks/useMotion';
import { reSendVerify } from '../state/signUpActions';
import { selectEmailReSent, selectEmailSent, selectFailedReSends } from '../state/signUpSelectors';
import { stylize } from './signUpStyles';

/** Slides in once a mail has gone: where to, and a link that sends it again. */
export function EmailSentBlock() {
  const { dispatch, getState } = useAppStore();
  const emailSent = useAppSelector(selectEmailSent);
  const arrival = useMotion(Boolean(emailSent), value =>
    spring(value, { toValue: 1, delay: 500, friction: 5 }),
  );

  // An answer that came after the guest had left would turn the next one's flag the wrong way.
  useEffect(() => {
    if (selectEmailReSent(getState())) dispatch(reSendVerify(true));
  }, [dispatch, getState]);
  useStoreChange(selectEmailReSent, reSent => {
    // The dispatch below turns the flag back, which is a change as well and must not bring a
    // second toast.
    if (!reSent) return;
    toast.show(texts.verifyWasReSent);
    dispatch(reSendVerify(true));
  });
  // A count tells repeated failures apart: 1 to 2 shows the toast again, while a drop to 0 stays
  // silent.
  useStoreChange(selectFailedReSends, (now, before) => now > before && toast.show(texts.genericAppError));

  // Stays below the hooks, which have to run at each drawing.
  if (!emailSent) return null;
  const translateX = along(arrival, windowSize.get().width, 0);
  return (
    <Animated.View style={[stylize('emailSentContainer'), { transform: [{ translateX }] }]}>
      <Text style={stylize('emailSentText')}>{texts.emailWasSent}:</Text>
      <Text style={stylize('emailSentValue')}> {emailSent}</Text>
      <Text style={stylize('emailSentInstruction')}>{texts.checkYourEmail}</Text>
      <TextLinkButton
        text={texts.resendVerification}
        style={stylize('resendEmailLink')}
        onPress={() => dispatch(reSendVerify())}
      />
    </Animated.View>
  );
}

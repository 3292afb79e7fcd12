/*
 * Plays a chain in which the end of each step starts the next: the heading springs up, the waiting
 * text rises, and the data is requested. Once the stage is applied, the text fades out, changes,
 * and fades in beside the button that leads on. A failed stage shows an error and a button that
 * requests the data again.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { windowSize } from '@/platform/windowSize/windowSize';
import { nativeDriver, spring } from '@/ui/animationDriver';
import { Text } from '@/ui/Text';
import type { AccountDataStage } from '../hooks/useAccountData';
import { along, useMotion } from '../hooks/useMotion';
import { RisingButton } from './RisingButton';
import { stylize } from './signUpStyles';

type SignUpWelcomeBlockProps = {
  stage: AccountDataStage;
  loadStartData: () => void;
  onButtonPress: () => void;
};

const TIME_TO_READ = 2000;

const fade = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: 800, ...nativeDriver });

/** Thanks the guest, has the account's data loaded meanwhile, and then leads on. */
export function SignUpWelcomeBlock({ stage, loadStartData, onButtonPress }: SignUpWelcomeBlockProps) {
  const [greeted, setGreeted] = useState(false);
  const [ready, setReady] = useState(false);

  const heading = useMotion(
    true,
    value => spring(value, { toValue: 1, friction: 5 }),
    () => setGreeted(true),
  );
  // The pause is part of the motion, so the loading starts 2000 ms after the text has settled.
  const rise = useMotion(
    greeted,
    value =>
      Animated.sequence([
        spring(value, { toValue: 1, friction: 7, velocity: -3 }),
        Animated.delay(TIME_TO_READ),
      ]),
    loadStartData,
  );
  // The words change when this fade has ended, while the text can't be seen.
  const fadeOut = useMotion(stage === 'applied', fade, () => setReady(true));
  const fadeIn = useMotion(ready, fade);

  const waitingText = stage === 'failed' ? texts.loadDataError : texts.signUpDataLoading;
  // The opacity is a sum: 1 + 0 while waiting, 0 + 0 as the words change, 0 + 1 at the end.
  const textMotion = {
    opacity: Animated.add(along(fadeOut, 1, 0), fadeIn),
    transform: [{ translateY: along(rise, windowSize.get().height, 0) }],
  };
  return (
    <View style={stylize('fullSize')}>
      <View style={stylize('verifiedContainer')}>
        <Animated.View style={[stylize('signUpWelcome'), { transform: [{ scale: heading }] }]}>
          <Text style={stylize('signUpWelcomeText')}>{texts.signUpWelcome}</Text>
        </Animated.View>
        <Animated.View aria-live="polite" style={[stylize('signUpWelcome'), textMotion]}>
          <Text style={stylize('signUpDataLoadingText')}>
            {ready ? texts.signUpSuccessSubmitText : waitingText}
          </Text>
        </Animated.View>
      </View>
      {stage === 'failed' && (
        <RisingButton friction={4} buttonText={texts.tryAgainButton} onPress={loadStartData} />
      )}
      {ready && <RisingButton friction={4} buttonText={texts.signUpSuccessSubmit} onPress={onButtonPress} />}
    </View>
  );
}

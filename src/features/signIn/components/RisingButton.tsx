import { Animated } from 'react-native';
import { spring } from '@/ui/animationDriver';
import { SubmitButton, type SubmitButtonProps } from '@/ui/buttons/SubmitButton';
import { along, useMotion } from '../hooks/useMotion';
import { stylize } from './signUpStyles';

/** A little more than the button is high. */
const OUT_OF_SIGHT = 51;

/** The button at the foot of the sign-in pages: it springs up from below. */
export function RisingButton({ friction, ...button }: SubmitButtonProps & { friction: number }) {
  const rise = useMotion(true, value => spring(value, { toValue: 1, friction }));
  return (
    <Animated.View style={{ transform: [{ translateY: along(rise, OUT_OF_SIGHT, 0) }] }}>
      <SubmitButton style={stylize('emailSubmitButton')} {...button} />
    </Animated.View>
  );
}

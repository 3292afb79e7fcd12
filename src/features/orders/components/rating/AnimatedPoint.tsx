import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/ui/animationDriver';

type AnimatedPointProps = { visible: boolean; pulsing: boolean; children: ReactNode };

/** Lets a face grow into view, and pulse while its rating is on its way. One that isn't seen yet takes no press. */
export function AnimatedPoint({ visible, pulsing, children }: AnimatedPointProps) {
  const [size] = useState(() => new Animated.Value(0));
  const [pulse] = useState(() => new Animated.Value(1));
  const mounted = useRef(false);
  const inPulse = useRef(false);

  useEffect(() => {
    const delay = mounted.current ? 0 : 1000;
    mounted.current = true;
    const timing = visible ? { toValue: 1, duration: 300, delay } : { toValue: 0, duration: 200 };
    const change = Animated.timing(size, { ...timing, ...nativeDriver });
    change.start();
    return change.stop;
  }, [size, visible]);

  const stillPulsing = useEffectEvent(() => pulsing);
  useEffect(() => {
    // A pulse that has begun plays to its end; the last step is the pause before the next. Guests who want less motion
    // see it as well: without a duration it would begin anew without end.
    const beat = () => {
      inPulse.current = true;
      const steps = [1.1, 0.8, 1, 1].map(toValue =>
        Animated.timing(pulse, { toValue, ...nativeDriver, duration: 200 }),
      );
      Animated.sequence(steps).start(({ finished }) => {
        inPulse.current = false;
        if (finished && stillPulsing()) beat();
      });
    };
    if (pulsing && !inPulse.current) beat();
  }, [pulse, pulsing]);

  return <Animated.View style={{ transform: [{ scale: size }, { scale: pulse }] }}>{children}</Animated.View>;
}

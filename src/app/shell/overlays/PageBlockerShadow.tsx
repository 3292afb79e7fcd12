import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/ui/animationDriver';
import { Loader } from '@/ui/loaders/Loader';

/** Covers a page that has to wait, and takes all touches. */
export const PageBlockerShadow = ({ visible }: { visible: boolean }) => visible && <Shadow />;

function Shadow() {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, { toValue: 0.5, duration: 200, ...nativeDriver }).start();
  }, [opacity]);

  return (
    <Animated.View style={[styles.shadow, { opacity }]}>
      <Loader color="white" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    // Above the app bar.
    zIndex: 10001,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'black',
  },
});

import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieHandle {
  /** Plays from the first frame. */
  play(): void;
}

/** A vector animation. The player is loaded when the first one is drawn. */
export interface LottieProps {
  /** The animation file's content (`require('….json')`). */
  source: object;
  /** Default: true. */
  autoPlay?: boolean;
  /** Default: false. */
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The animation has played to its end (never for a looping one). */
  onFinish?(): void;
  ref?: Ref<LottieHandle>;
}

import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { Lottie } from '@/platform/Lottie/Lottie';
import type { Size } from '@/platform/windowSize/contract';
import scratchTavlero from '@assets/animations/scratchTavlero.json';
import scratchZef from '@assets/animations/scratchZef.json';
import { Text } from '../Text';
import { stylize } from './scratchAreaStyles';
import { ScratchCanvas } from './ScratchCanvas';

export type ScratchProps = {
  /** The guest has rubbed, and the time is up: the page takes the cover away by `isScratched`. */
  scratchCallback?: () => void;
  scratchTitle?: string | null;
  /** Picks the animation that shows what to do. */
  tavleroApplicationId?: string;
};

const ANIMATION_COUPON_SOURCES: Record<string, object> = { tavlero: scratchTavlero, zef: scratchZef };

/** The cover of a card's front, with a hint on it until the first rub. */
export function ScratchArea({
  size: { width, height },
  canErase,
  scratchCallback,
  scratchTitle,
  tavleroApplicationId = 'zef',
}: ScratchProps & { size: Size; canErase: boolean }) {
  const [isRubbed, setRubbed] = useState(false);

  const reveal = useEffectEvent(() => scratchCallback?.());
  useEffect(() => {
    if (!isRubbed) return;
    const timer = setTimeout(() => reveal(), config.clearScratchCouponTimeOut);
    return () => clearTimeout(timer);
  }, [isRubbed]);

  return (
    <View style={stylize('defaultStyle')}>
      <ScratchCanvas width={width} height={height} canErase={canErase} onErase={setRubbed} />
      {!isRubbed && (
        <View style={stylize('iconStyle')}>
          <Text style={stylize('textAndroid')}>{scratchTitle}</Text>
          <Lottie
            loop
            source={ANIMATION_COUPON_SOURCES[tavleroApplicationId] ?? scratchZef}
            style={{ width, height: width / 2 }}
          />
        </View>
      )}
    </View>
  );
}

import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { styles } from '@/theme/styles';
import type { useHidingTabs } from '../hooks/useHidingTabs';
import { stylize } from './productTabsStyles';

type Props = { tabs: ReturnType<typeof useHidingTabs>; children: ReactNode };

/** The rows of tabs as one block, which lies over the top of the lists and slides away. */
export function ProductTabs({ tabs: { offset, onLayout }, children }: Props) {
  return (
    <Animated.View
      style={[styles().productTabsView, stylize('tabBlock'), { transform: [{ translateY: offset }] }]}
      onLayout={onLayout}
    >
      {children}
    </Animated.View>
  );
}

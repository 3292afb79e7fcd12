import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { stylize, stylizeConst } from './diagonalStyles';

type DiagonalListProps = {
  /** Of every band. */
  itemHeight: number;
  /** Starts below the list's upper edge instead of above it. */
  cutOnTheTop?: boolean;
  children?: ReactNode;
};

/** Tilted bands that cut across each other, one for each child; a plain column in brands without them. */
export function DiagonalList({ itemHeight, cutOnTheTop = false, children }: DiagonalListProps) {
  if (!config.UI_CONFIG.DiagonalImages.enabled)
    return <View style={stylize('listContainer')}>{children}</View>;

  const offset = stylizeConst<number>('HEIGHT_Y_LIST_OFFSET') ?? 0;
  const start = cutOnTheTop ? offset : -offset;
  const bands = Children.toArray(children);
  const height = Math.max(bands.length, 1) * itemHeight + (cutOnTheTop ? 2 * offset : 0);
  return (
    <View style={[stylize('diagonalListContainer'), { height, flexBasis: 'auto' }]}>
      {bands.map((band, index) => (
        <View
          key={index}
          style={[stylize('diagonalListItem'), { height: itemHeight, top: start + index * itemHeight }]}
        >
          {band}
        </View>
      ))}
    </View>
  );
}

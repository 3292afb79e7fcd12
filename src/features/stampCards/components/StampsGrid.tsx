import { useReducer, useState } from 'react';
import { Image, View, type LayoutChangeEvent } from 'react-native';
import { specificImages } from '@/core/config/specificImages';
import { useBackOnline } from '@/platform/connectivity/useBackOnline';
import type { Size } from '@/platform/windowSize/contract';
import { Text } from '@/ui/Text';
import { layOutStamps } from '../rules/layOutStamps';
import { stylize, stylizeConst } from './stampCardStyles';

const sizeOf = (key: string) => stylizeConst<number>(key) ?? 0;
const square = (side: number) => ({ width: side, height: side });

/** A stamp in each position that has been collected, its number in the others. */
export function StampsGrid({ stamps, maxStamps }: { stamps: number; maxStamps: number }) {
  const [area, setArea] = useState<Size>();
  // In a browser the stamp comes from the network, and a picture that has failed stays away.
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useBackOnline(countReturn);
  // Every layout counts: the flip card lays its faces out once before it knows its own size.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setArea({ width: Math.trunc(layout.width), height: Math.trunc(layout.height) });

  const { rows = [], room = 0 } = (area?.width && layOutStamps(maxStamps, area)) || {};
  const side = room - 2 * sizeOf('BORDER_WIDTH_STAMP_POSITION') - sizeOf('MARGIN_X_STAMP_POSITION');
  const picture = square(side - 2 * sizeOf('PADDING_STAMP_POSITION'));
  return (
    <View style={stylize('grid')} onLayout={measure}>
      {rows.map(row => (
        <View key={row[0]} style={stylize('gridRow')}>
          {row.map(position => (
            <View key={position} style={[stylize('position'), square(side)]}>
              {position <= stamps ? (
                <Image
                  key={returns}
                  testID="stamp"
                  source={specificImages.STAMP}
                  resizeMode="contain"
                  style={picture}
                />
              ) : (
                <Text style={stylize('number')}>{position}</Text>
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

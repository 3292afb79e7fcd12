import { memo, useCallback, useRef } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { SnapList, type SnapListHandle } from '@/ui/snap/SnapList';
import { Text } from '@/ui/Text';
import { wheelStyles } from '../goalStyles';

const { stylize, stylizeConst } = wheelStyles;
/** Above the chosen row, and as many below it. */
const rowsAside = 3;
const shownRows = 2 * rowsAside + 1;

type TimeWheelProps = { last: number; unit: string; selected: number; onChange: (value: number) => void };

/** The numbers from 0 to `last`. */
export const TimeWheel = memo(function TimeWheel({ last, unit, selected, onChange }: TimeWheelProps) {
  const list = useRef<SnapListHandle>(null);
  const goTo = useCallback((value: number) => list.current?.goTo(value), []);
  const height = Math.round((stylizeConst<number>('ANDROID_WHEEL_ITEM_HEIGHT') ?? 250) / shownRows);
  return (
    <View style={stylize('wheel')}>
      <View style={[stylize('indicator'), { top: rowsAside * height, height }]} />
      <SnapList
        ref={list}
        count={last + 1}
        itemSize={height}
        inset={rowsAside * height}
        index={selected}
        onChange={onChange}
        label={unit}
        valueText={`${selected} ${unit}`}
        style={{ height: shownRows * height }}
      >
        {Array.from({ length: last + 1 }, (_, value) => (
          <Row
            key={value}
            value={value}
            unit={unit}
            height={height}
            distance={Math.min(Math.abs(value - selected), rowsAside)}
            onPress={goTo}
          />
        ))}
      </SnapList>
    </View>
  );
});

type RowProps = {
  value: number;
  unit: string;
  height: number;
  distance: number;
  onPress: (value: number) => void;
};

/** Rows fade and flatten towards the rim, as on a drum, but stay readable. */
const Row = memo(function Row({ value, unit, height, distance, onPress }: RowProps) {
  return (
    <Pressable
      tabIndex={-1}
      accessible={false}
      style={[stylize('row'), { height }]}
      onPress={() => onPress(value)}
    >
      <Text
        style={[stylize('label'), { opacity: 1 - distance / 8, transform: [{ scaleY: 1 - distance / 10 }] }]}
      >
        {Platform.OS === 'ios' ? value : `${value} ${unit}`}
      </Text>
    </Pressable>
  );
});

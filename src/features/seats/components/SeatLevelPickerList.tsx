/*
 * Draws one picker for each level of the seat map and stores each pick under the level's position.
 * Labels, offered values and chosen values are matched by that position, so their order must
 * agree.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { setSelectedItem } from '../state/seatActions';
import { selectChosenSeats, selectOfferedSeats, selectSeatLabels } from '../state/seatSelectors';
import { SeatLevelPicker } from './SeatLevelPicker';
import { stylize } from './seatsPageStyles';

export function SeatLevelPickerList() {
  const dispatch = useAppDispatch();
  const codes = Object.values(useAppSelector(selectSeatLabels));
  const offered = useAppSelector(selectOfferedSeats);
  const chosen = useAppSelector(selectChosenSeats);

  // Where there is nothing to choose between, the levels fill themselves one after the other.
  const obvious = codes.findIndex((_, level) => chosen[level] == null && offered[level]?.length === 1);
  // With no such level `obvious` is -1, which gives undefined here and leaves the effect idle.
  const onlyValue = offered[obvious]?.[0];
  // One level is filled per run. If levels 0 and 1 each end up with one value, storing level 0
  // redraws the list, and level 1 is found next.
  useEffect(() => {
    if (onlyValue !== undefined) dispatch(setSelectedItem(obvious, onlyValue));
  }, [obvious, onlyValue, dispatch]);

  return (
    <View style={stylize('seatLevels')}>
      {codes.map((code, level) => (
        <SeatLevelPicker
          key={level}
          code={code}
          offered={offered[level] ?? []}
          chosen={chosen[level] ?? null}
          onPick={value => dispatch(setSelectedItem(level, value))}
        />
      ))}
    </View>
  );
}

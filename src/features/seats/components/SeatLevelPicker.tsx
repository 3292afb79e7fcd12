import { Picker } from '@react-native-picker/picker';
import { Platform, View } from 'react-native';
import type { SeatValue } from '@/api/records';
import { textOf, texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { stylize } from './seatsPageStyles';

type Props = {
  /** The level's code, or its name where the map has no codes. */
  code: string;
  offered: SeatValue[];
  chosen: SeatValue | null;
  onPick: (value: SeatValue | null) => void;
};

export function SeatLevelPicker({ code, offered, chosen, onPick }: Props) {
  const label = textOf(`seatLevel_${code}`) ?? code;
  const entries = [null, ...offered];
  const enabled = offered.length > 0;

  // Entries go by their position: a browser answers with text, and seat 7 has to stay a number.
  return (
    <View style={stylize('seatSelectItem')}>
      <Text style={stylize('seatSelectLevelNameItem')}>{label}</Text>
      <Picker
        accessibilityLabel={label}
        enabled={enabled}
        style={[Platform.OS !== 'ios' && stylize('pickerText'), !enabled && stylize('pickerDisabled')]}
        itemStyle={stylize('pickerStyle')}
        selectedValue={String(Math.max(0, entries.indexOf(chosen)))}
        onValueChange={position => onPick(entries[Number(position)] ?? null)}
      >
        {entries.map((value, position) => (
          <Picker.Item key={position} value={String(position)} label={String(value ?? texts.chooseText)} />
        ))}
      </Picker>
    </View>
  );
}

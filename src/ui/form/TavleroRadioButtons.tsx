import { StyleSheet, View } from 'react-native';
import { textOf } from '@/core/texts/texts';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { CheckMark } from './CheckMark';
import { stylize, stylizeConst } from './formStyles';

type TavleroRadioButtonsProps = {
  /** Each `label` is the key of a text. */
  buttons: readonly { value: string; label: string }[];
  selected?: string;
  /** Told whether the choice is a new one, and its value: a press on the chosen entry asks to clear it. */
  onValueChange?: (isNew: boolean, value: string) => void;
};

export function TavleroRadioButtons({ buttons, selected, onValueChange }: TavleroRadioButtonsProps) {
  return (
    <View role="radiogroup" style={styles.row}>
      {buttons.map(({ value, label }) => (
        <Touchable
          key={value}
          role="radio"
          aria-checked={selected === value}
          style={styles.entry}
          onPress={() => onValueChange?.(selected !== value, value)}
        >
          <View style={stylize('formCheckbox')}>
            <CheckMark
              round
              checked={selected === value}
              color={stylizeConst('RADIO_BUTTON_BORDER_ON_COLOR')}
              uncheckedColor={stylizeConst('RADIO_BUTTON_BORDER_OFF_COLOR')}
            />
          </View>
          <Text style={stylize('radioButtonLabel')}>{textOf(label)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: 10 },
  entry: { alignItems: 'center' },
});

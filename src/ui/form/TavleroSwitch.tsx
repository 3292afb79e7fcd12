/*
 * Draws a labelled on/off row whose value the caller holds: a flip is only reported through
 * `onValueChange`. The visible label is also the switch's accessible name. Browsers get explicit
 * colours; elsewhere `browserColors()` is `false`, and spreading that adds no props.
 */
import { Platform, Switch, View } from 'react-native';
import { Text } from '../Text';
import { stylize, stylizeConst } from './formStyles';

type TavleroSwitchProps = { label: string; onValueChange: (value: boolean) => void; switchValue: boolean };

export function TavleroSwitch({ label, onValueChange, switchValue }: TavleroSwitchProps) {
  return (
    <View style={stylize('switchBlock')}>
      <Text style={stylize('switchLabel')}>{label}</Text>
      <Switch aria-label={label} value={switchValue} onValueChange={onValueChange} {...browserColors()} />
    </View>
  );
}

/** Phones have colours of their own for it. */
export const browserColors = () =>
  Platform.OS === 'web' && {
    activeThumbColor: stylizeConst('RADIO_BUTTON_BORDER_ON_COLOR'),
    trackColor: { false: '#ccc', true: '#ccc' },
  };

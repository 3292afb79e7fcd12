import { Switch, View } from 'react-native';
import { stylize } from '@/theme/userProfileStyles';
import { Text } from '../Text';

type TavleroSwitchProps = { label: string; onValueChange: (value: boolean) => void; switchValue: boolean };

export function TavleroSwitch({ label, onValueChange, switchValue }: TavleroSwitchProps) {
  return (
    <View style={stylize('switchBlock')}>
      <Text style={stylize('switchLabel')}>{label}</Text>
      <Switch aria-label={label} value={switchValue} onValueChange={onValueChange} />
    </View>
  );
}

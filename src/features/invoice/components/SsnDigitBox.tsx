import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './ssnStyles';

type SsnDigitBoxProps = {
  value: string;
  label: string;
  focused: boolean;
  /** The page fills this one in. */
  disabled: boolean;
  onFocus: () => void;
};

export function SsnDigitBox({ value, label, focused, disabled, onFocus }: SsnDigitBoxProps) {
  const character = <Text style={stylize('boxText')}>{value}</Text>;
  if (disabled) return <View style={[stylize('box'), stylize('disabledBox')]}>{character}</View>;
  return (
    <Touchable
      aria-label={`${label}: ${value}`}
      hitSlop={{ top: 12, bottom: 12 }}
      style={[stylize('box'), focused && stylize('focusedBox')]}
      onPress={onFocus}
    >
      {character}
    </Touchable>
  );
}

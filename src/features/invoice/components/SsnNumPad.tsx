import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './ssnStyles';

type SsnNumPadProps = { onNumPress: (digit: string) => void; onBackspacePress: () => void };

export function SsnNumPad({ onNumPress, onBackspacePress }: SsnNumPadProps) {
  const digitKey = (digit: string) => (
    <View key={digit} style={stylize('padCell')}>
      <Touchable aria-label={digit} style={stylize('key')} onPress={() => onNumPress(digit)}>
        <Text style={stylize('keyText')}>{digit}</Text>
      </Touchable>
    </View>
  );
  return (
    <>
      {['123', '456', '789'].map(row => (
        <View key={row} style={stylize('padRow')}>
          {[...row].map(digitKey)}
        </View>
      ))}
      <View style={stylize('padRow')}>
        <View style={stylize('padCell')} />
        {digitKey('0')}
        <View style={stylize('padCell')}>
          <Touchable aria-label={texts.removeButton} style={stylize('key')} onPress={onBackspacePress}>
            <Icon lib={IconLibs.MaterialIcon} name="backspace" style={stylize('keyIcon')} />
          </Touchable>
        </View>
      </View>
    </>
  );
}

import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../goalStyles';

type ContestBoardProps = { isOpen: boolean; time: string; playerName?: string; onPress: () => void };

export function ContestBoard({ isOpen, time, playerName, onPress }: ContestBoardProps) {
  if (!isOpen && playerName === undefined) {
    return (
      <View style={stylize('board')}>
        <Text style={stylize('boardTitle')}>{texts.eventStartedErrorText}</Text>
      </View>
    );
  }
  const value = (text: string) => (
    <Touchable onPress={onPress}>
      <Text style={stylize('boardValue')}>{text}</Text>
    </Touchable>
  );
  return (
    <View style={stylize('board')}>
      <Text style={stylize('boardTitle')}>{texts.thankYouForParticipation}</Text>
      <Text style={stylize('boardLabel')}>{texts.selectedTime}:</Text>
      {playerName === undefined ? (
        value(texts.noPlayerSelected)
      ) : (
        <>
          {value(time)}
          <Text style={stylize('boardLabel')}>{texts.player}:</Text>
          {value(playerName)}
        </>
      )}
    </View>
  );
}

import { memo } from 'react';
import { View } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import { styles } from '@/theme/styles';
import { AnimatedCheckbox } from '@/ui/select/AnimatedCheckbox';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { factsLine } from '../../rules/playerTexts';
import { stylize, stylizeConst } from '../goalStyles';

type GoalPlayerRowProps = {
  player: LineupPlayer;
  isSelected: boolean;
  select: (id: string) => void;
  open: (player: LineupPlayer) => void;
};

export const GoalPlayerRow = memo(function GoalPlayerRow({
  player,
  isSelected,
  select,
  open,
}: GoalPlayerRowProps) {
  return (
    <>
      <View style={stylize('row')}>
        <Touchable style={[stylize('row'), stylize('fill')]} onPress={() => open(player)}>
          <View style={stylize('numberIcon')}>
            <Text style={stylize('number')}>{player.number}</Text>
          </View>
          <View style={stylize('fill')}>
            <Text numberOfLines={1} style={stylize('name')}>
              {player.name}
            </Text>
            <Text style={stylize('facts')}>{factsLine(player)}</Text>
          </View>
        </Touchable>
        <AnimatedCheckbox
          aria-label={player.name}
          isSelected={isSelected}
          selectCallback={() => select(player.id)}
          style={stylize('checkbox')}
          iconLib={stylizeConst('ICON_CHECKBOX_LIBRARY')}
          iconName={stylizeConst('ICON_CHECKBOX_COLOR')}
          iconColor={stylizeConst('ICON_CHECKBOX_NAME')}
          iconSizeIos={stylizeConst('ICON_CHECKBOX_SIZE_IOS')}
          iconSizeAndroid={stylizeConst('ICON_CHECKBOX_SIZE_ANDROID')}
        />
      </View>
      <View style={styles().separator} />
    </>
  );
});

import { View } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import { textOf, texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { isAssistant, playerBirthDate, playerSizes } from '../../rules/playerTexts';
import { stylize, stylizeConst } from '../goalStyles';

type PlayerCardInfoProps = { player: LineupPlayer; onHeight: (height: number) => void };

export function PlayerCardInfo({ player, onHeight }: PlayerCardInfoProps) {
  const details = [
    [`${texts.playerHeight}/${texts.playerWeight}`, playerSizes(player)],
    [texts.playerRole, player.role && textOf(`playerPosition_${player.role.toUpperCase()}`)],
    [texts.playerDataOfBirth, playerBirthDate(player)],
    [texts.playerHand, player.hand],
  ];
  return (
    <View style={stylize('info')} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <View style={stylize('infoHead')}>
        <Text style={stylize('cardNumber')}>{player.number}</Text>
        <Text style={stylize('cardName')}>{player.name}</Text>
        {(player.captain || isAssistant(player)) && (
          <View style={stylize('badge')}>
            <Text style={stylize('badgeText')}>{player.captain ? 'C' : 'A'}</Text>
          </View>
        )}
        {!!player.injured && <Icon {...iconsOf(stylizeConst)('PLAYER_INJURED')} />}
      </View>
      {details.map(([label, value], line) => (
        <View key={line} style={stylize('detail')}>
          <Text style={stylize('detailLabel')}>{label}:</Text>
          <Text style={stylize('detailValue')}>{value || '-'}</Text>
        </View>
      ))}
    </View>
  );
}

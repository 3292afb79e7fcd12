import { View } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Formation } from '../../rules/lineups';
import { stylize, stylizeConst } from './lineupStyles';

type Open = (player: LineupPlayer) => void;

export function LineupBlock({ name, rows, open }: { name: string; rows: Formation; open: Open }) {
  if (rows.length === 0) return null;
  return (
    <View>
      <Text role="heading" style={stylize('blockName')}>
        {name}
      </Text>
      {rows.map((players, row) => (
        <View key={row} style={stylize('row')}>
          {players.map((player, slot) => (
            <LineupPlayerCard key={slot} player={player} open={open} />
          ))}
        </View>
      ))}
    </View>
  );
}

const LineupPlayerCard = ({ player, open }: { player?: LineupPlayer; open: Open }) => (
  <Touchable
    disabled={!player?.id}
    aria-hidden={!player}
    style={stylize('card')}
    onPress={() => player && open(player)}
  >
    <View>
      <Icon {...iconsOf(stylizeConst)('PLAYER_LINEUP')} />
      <View style={stylize('onShirt')}>
        <Text style={stylize('number')}>{player?.number}</Text>
      </View>
    </View>
    <Text style={stylize('name')}>{player?.name}</Text>
  </Touchable>
);

import { ScrollView } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { goalkeeperRows, linesOf } from '../../rules/lineups';
import { selectLineupsStatus } from '../../state/matchdaySelectors';
import { ReloadView } from '../ReloadView';
import { LineupBlock } from './LineupBlock';
import { stylize, stylizeConst } from './lineupStyles';

type TeamLineupsProps = {
  players: LineupPlayer[];
  refresh: () => void;
  open: (player: LineupPlayer) => void;
};

export function TeamLineups({ players, refresh, open }: TeamLineupsProps) {
  const { updating, updatingFailure } = useAppSelector(selectLineupsStatus);
  const lines = linesOf(players);
  return (
    <ScrollView
      style={stylize('page')}
      contentContainerStyle={stylize('team')}
      refreshControl={
        <RefreshControl refreshing={updating} onRefresh={refresh} {...refreshColorsOf(stylizeConst)} />
      }
    >
      {lines.length === 0 && !updating && (
        <ReloadView
          text={updatingFailure ? texts.loadloadingError : texts.lineupsDataIsNotAvailiable}
          look={{ stylize, stylizeConst }}
          onReload={refresh}
        />
      )}
      {lines.map(({ line, rows }) => (
        <LineupBlock key={line} name={`${line}. ${texts.lineup}`} rows={rows} open={open} />
      ))}
      <LineupBlock name={texts.goalkeepers} rows={goalkeeperRows(players)} open={open} />
    </ScrollView>
  );
}

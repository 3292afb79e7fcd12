import { useRef } from 'react';
import { View } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { toast } from '@/platform/toast/toast';
import { Loader } from '@/ui/loaders/Loader';
import { stylize, stylizeConst } from '../components/lineups/lineupStyles';
import { TeamLineups } from '../components/lineups/TeamLineups';
import { TeamTabs } from '../components/lineups/TeamTabs';
import { ReloadView } from '../components/ReloadView';
import { shownTeams, type ShownTeam } from '../rules/lineups';
import { getLineupsData, setTeamPage } from '../state/matchdayActions';
import { selectLineups, selectLineupsStatus, selectTeamPage } from '../state/matchdaySelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    PlayersLineUp: { backgroundImage?: string };
  }
}

export function PlayersLineUp({ route, navigator }: ScreenProps<'PlayersLineUp'>) {
  const dispatch = useAppDispatch();
  const event = useAppSelector(selectCurrentEvent);
  const { request, failure } = useAppSelector(selectLineupsStatus);
  const teams = shownTeams(useAppSelector(selectLineups));
  const page = Math.max(0, Math.min(useAppSelector(selectTeamPage), teams.length - 1));
  const pager = useRef<PagerHandle>(null);

  useStoreChange(
    state => selectLineupsStatus(state).updatingFailure,
    failed => failed && toast.show(texts.loadDataError),
  );

  const load = (updating: boolean) => event && dispatch(getLineupsData(event.id, updating));
  const openCards = ({ teamName, players }: ShownTeam, player: LineupPlayer) => {
    openingOnce({ route, navigator }).push(
      routeTo('PlayersSlider', {
        navTitleKey: null,
        navTitle: teamName,
        page: players.indexOf(player),
        players,
        backgroundImage: route.backgroundImage,
      }),
    );
  };

  if (request || failure || teams.length === 0) {
    return (
      <View style={stylize('page')}>
        {request ? (
          <Loader color={stylizeConst('ICON_OPENING_GOAL_ERROR_COLOR')} />
        ) : (
          <ReloadView
            text={texts.loadDataError}
            look={{ stylize, stylizeConst }}
            onReload={() => load(false)}
          />
        )}
      </View>
    );
  }
  return (
    <View style={stylize('page')}>
      <TeamTabs teams={teams} selected={page} setPage={index => pager.current?.setPage(index)} />
      <Pager
        key={teams.length}
        ref={pager}
        initialPage={page}
        onPageSelected={index => dispatch(setTeamPage(index))}
      >
        {teams.map((team, index) => (
          <TeamLineups
            key={index}
            players={team.players}
            refresh={() => load(true)}
            open={player => openCards(team, player)}
          />
        ))}
      </Pager>
    </View>
  );
}

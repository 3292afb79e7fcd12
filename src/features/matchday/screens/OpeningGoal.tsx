import { useCallback } from 'react';
import { ScrollView, View } from 'react-native';
import type { FeatureRecord, LineupPlayer } from '@/api/records';
import { config } from '@/core/config/config';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { readTarget } from '@/features/dataSource/rules/featureTarget';
import { styles } from '@/theme/styles';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Text } from '@/ui/Text';
import { GoalPlayerRow } from '../components/contest/GoalPlayerRow';
import { GoalTimePicker } from '../components/contest/GoalTimePicker';
import { stylize } from '../components/goalStyles';
import { useGuess } from '../hooks/useGuess';
import { selectGoalPlayers, selectSetPlayerLoading } from '../state/matchdaySelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OpeningGoal: { selectedFeature: FeatureRecord; backgroundImage?: string };
  }
}

export function OpeningGoal(screen: ScreenProps<'OpeningGoal'>) {
  const { route, navigator } = screen;
  const players = useAppSelector(selectGoalPlayers);
  const saving = useAppSelector(selectSetPlayerLoading);
  const { time, playerId, setPlayerId, isComplete, save } = useGuess(screen);
  const { description } = readTarget(route.selectedFeature);

  const open = useCallback(
    (player: LineupPlayer) => {
      if (!config.enablePlayersView) return setPlayerId(player.id);
      if (!isOnTop({ route, navigator })) return;
      const selectPlayer = ({ id }: LineupPlayer) => {
        if (navigator.getCurrentRoutes().at(-2) !== route) return;
        setPlayerId(id);
        navigator.pop();
      };
      navigator.push(
        routeTo('PlayersSlider', {
          page: players.indexOf(player),
          players,
          selectPlayer,
          backgroundImage: route.backgroundImage,
        }),
      );
    },
    [navigator, route, players, setPlayerId],
  );

  return (
    <View style={stylize('page')}>
      <ScrollView>
        <View style={styles().blockHeader}>
          <Text role="heading" style={stylize('title')}>
            {texts.goalFeatureTitle}
          </Text>
          {!!description && <Text style={stylize('description')}>{description}</Text>}
        </View>
        <View style={styles().separator} />
        <Text style={[styles().separatorTitle, stylize('sectionTitle')]}>{texts.timePickersTitle}</Text>
        <GoalTimePicker {...time} />
        <View style={styles().separator} />
        <Text style={[styles().separatorTitle, stylize('sectionTitle')]}>{texts.playersListTitle}</Text>
        {players.map(player => (
          <GoalPlayerRow
            key={player.id}
            player={player}
            isSelected={player.id === playerId}
            select={setPlayerId}
            open={open}
          />
        ))}
      </ScrollView>
      <SubmitButton
        style={stylize('submit')}
        isLoading={saving}
        notActive={!isComplete}
        onPress={save}
        notActivePress={save}
      />
    </View>
  );
}

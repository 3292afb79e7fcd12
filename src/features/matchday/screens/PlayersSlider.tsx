import { Image, View } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import { specificImages } from '@/core/config/specificImages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { EmptyListView } from '@/features/catalogue/components/EmptyListView';
import { pictureFill } from '@/ui/pictureFill';
import { Carousel } from '@/ui/snap/Carousel';
import { PlayerCard } from '../components/cards/PlayerCard';
import { ContestStatus } from '../components/ContestStatus';
import { stylize, stylizeConst } from '../components/goalStyles';
import { useReloadContest } from '../hooks/useReloadContest';
import {
  selectGoalPlayers,
  selectOpeningGoalError,
  selectOpeningGoalLoading,
} from '../state/matchdaySelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    PlayersSlider: {
      page: number | string;
      /** Without them, those of the contest. */
      players?: LineupPlayer[];
      selectPlayer?: ((player: LineupPlayer) => void) | null;
      backgroundImage?: string;
    };
  }
}

export function PlayersSlider({ route }: ScreenProps<'PlayersSlider'>) {
  const contestPlayers = useAppSelector(selectGoalPlayers);
  const loading = useAppSelector(selectOpeningGoalLoading);
  const failed = useAppSelector(selectOpeningGoalError);
  const reload = useReloadContest();
  if (!route.players && loading) return <ContestStatus loading />;
  if (!route.players && failed) {
    return (
      <EmptyListView
        errorText={texts.loadOpeningGoalError}
        iconLabel={texts.tryAgainButton}
        onIconPress={reload}
      />
    );
  }

  const background = route.backgroundImage
    ? { uri: route.backgroundImage }
    : specificImages.COUPON_BACKGROUND;
  return (
    <View style={stylize('slider')}>
      <Image source={background} resizeMethod="resize" style={pictureFill} />
      <Carousel
        items={route.players ?? contestPlayers}
        firstItem={Math.trunc(Number(route.page)) || 0}
        itemShare={stylizeConst<number>('WIDTH_PLAYER_SLIDE') ?? 0.8}
        inactiveScale={stylizeConst<number>('INACTIVE_SLIDE_SCALE') ?? 0.95}
        inactiveOpacity={stylizeConst<number>('INACTIVE_SLIDE_OPACITY') ?? 0.6}
        label={texts.playersSliderPageTitle}
        nameOf={({ number, name }) => [number, name].join(' ')}
        renderItem={player => <PlayerCard player={player} onPress={route.selectPlayer} />}
      />
    </View>
  );
}

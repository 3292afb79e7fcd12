import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { FeatureRecord } from '@/api/records';
import { specificImages } from '@/core/config/specificImages';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { MessagingWebView } from '@/features/webPages/components/MessagingWebView';
import { toast } from '@/platform/toast/toast';
import { useWindowSize } from '@/platform/windowSize/useWindowSize';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { DiagonalList } from '@/ui/diagonal/DiagonalList';
import { ContestBoard } from '../components/contest/ContestBoard';
import { ContestStatus } from '../components/ContestStatus';
import { boardShade, stylize, stylizeConst } from '../components/goalStyles';
import { twoDigits } from '../rules/playerTexts';
import {
  selectCallToActionUrl,
  selectGoalPlayers,
  selectGuess,
  selectOpeningGoalError,
  selectOpeningGoalLoading,
  selectSetPlayerLoading,
  selectSponsorHtml,
} from '../state/matchdaySelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OpeningGoalPreview: { selectedFeature: FeatureRecord; backgroundImage?: string };
  }
}

const isAhead = (startTime = 0) => startTime > Date.now();

export function OpeningGoalPreview({ route, navigator }: ScreenProps<'OpeningGoalPreview'>) {
  const startTime = useAppSelector(selectCurrentEvent)?.startTime;
  const players = useAppSelector(selectGoalPlayers);
  const guess = useAppSelector(selectGuess);
  const loading = useAppSelector(selectOpeningGoalLoading);
  const saving = useAppSelector(selectSetPlayerLoading);
  const failed = useAppSelector(selectOpeningGoalError);
  const html = useAppSelector(selectSponsorHtml);
  const uri = useAppSelector(selectCallToActionUrl);
  const windowHeight = useWindowSize().height;
  const [sponsorHeight, setSponsorHeight] = useState<number>();

  const openContest = (method: 'push' | 'replace') => {
    if (!isOnTop({ route, navigator })) return;
    const { selectedFeature, backgroundImage } = route;
    navigator[method](
      routeTo('OpeningGoal', { navTitle: selectedFeature.name, selectedFeature, backgroundImage }),
    );
  };

  // Not by the end of the load: a quick answer is there before the page. `guess` is undefined until one has come.
  const hasToGuess = !loading && !saving && !failed && guess !== undefined && !guess?.playerId;
  const skipBoard = useEffectEvent(() => isAhead(startTime) && openContest('replace'));
  useEffect(() => {
    if (hasToGuess) skipBoard();
  }, [hasToGuess]);

  if (loading || saving || failed) return <ContestStatus loading={loading || saving} />;

  const height = stylizeConst<number>('HEIGHT_DIAGONAL_IMAGE') ?? 250;
  const sponsor = html ? { html } : uri ? { uri } : undefined;
  return (
    <ScrollView style={stylize('previewPage')}>
      <DiagonalList itemHeight={height}>
        <DiagonalImage
          itemHeight={height}
          uri={specificImages.GOAL_MAKER_CONTEST_BACKGROUND}
          shade={stylizeConst<string>('SHADE_BOARD') ?? boardShade}
        >
          <ContestBoard
            isOpen={isAhead(startTime)}
            time={`${twoDigits(guess?.minutes)}:${twoDigits(guess?.seconds)}`}
            playerName={guess ? players.find(({ id }) => id === guess.playerId)?.name : undefined}
            onPress={() =>
              isAhead(startTime)
                ? openContest('push')
                : toast.show(texts.eventStartedErrorText, { length: 'LONG' })
            }
          />
        </DiagonalImage>
      </DiagonalList>
      {sponsor && (
        <View style={{ height: sponsorHeight ?? windowHeight }}>
          <MessagingWebView source={sponsor} title={route.navTitle} setHtmlHeight={setSponsorHeight} />
        </View>
      )}
    </ScrollView>
  );
}

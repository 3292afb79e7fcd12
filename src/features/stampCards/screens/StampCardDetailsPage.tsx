/*
 * Shows one stamp card on a turntable, front and back, over the card's own background. The route
 * gives only an id; the card itself is looked up in the state. When neither the list nor the
 * highlights hold it, an effect requests it, and the reply reaches the page through the same
 * selector. Until then the page shows a loader or an error view with a retry.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { setStartPageRouteByPn } from '@/core/navigation/setStartPageRouteByPn';
import { useOutcomeToast } from '@/core/navigation/useOutcomeToast';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { texts } from '@/core/texts/texts';
import { EmptyListView } from '@/features/catalogue/components/EmptyListView';
import { baseStyles } from '@/theme/baseStyles';
import { Loader } from '@/ui/loaders/Loader';
import { BackgroundAnimation } from '@/ui/turntable/BackgroundAnimation';
import { PageBackground } from '@/ui/turntable/PageBackground';
import { Turntable } from '@/ui/turntable/Turntable';
import { StampCardBack } from '../components/StampCardBack';
import { StampCardFront } from '../components/StampCardFront';
import { stylize, stylizeConst } from '../components/stampCardStyles';
import { updateStampCard } from '../state/stampCardsActions';
import { findStampCard, selectStampCard, selectUpdateStampCardStatus } from '../state/stampCardsSelectors';

/**
 * Gives screen.route its stampCardId. Interface declarations merge, so the same property declared
 * in routeParams.ts must keep an identical type.
 */
declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    StampCardDetailsPage: { stampCardId: string };
  }
}

/** One stamp card. A push about a first stamp names a card that the app doesn't hold yet: the page asks for it. */
export function StampCardDetailsPage(screen: ScreenProps<'StampCardDetailsPage'>) {
  const { stampCardId } = screen.route;
  const dispatch = useAppDispatch();
  const card = useAppSelector(state => selectStampCard(state, stampCardId));
  // Narrower than card: findStampCard leaves out the cards that were fetched singly. Such a card
  // is shown at once and still fetched again when the page opens.
  const isHeld = useAppSelector(state => !!findStampCard(state, stampCardId));
  const status = useAppSelector(selectUpdateStampCardStatus);

  // Clears the start route once the page is mounted. The void keeps the dispatch result from being
  // returned, since React would take it for a cleanup function.
  useEffect(() => void dispatch(setStartPageRouteByPn(null)), [dispatch]);
  useEffect(() => {
    // A held card isn't requested. The id is a dependency, so a change of route parameters on a
    // mounted page checks again.
    if (!isHeld) dispatch(updateStampCard(stampCardId));
  }, [dispatch, isHeld, stampCardId]);

  // Without a card the page itself shows the outcome.
  useOutcomeToast(
    screen,
    selectUpdateStampCardStatus,
    card ? { success: texts.stampCardRefreshed, failure: texts.loadDataError } : {},
  );

  if (!card) {
    return (
      <View style={stylize('waiting')}>
        {isLoading(status) ? (
          <Loader color={baseStyles().primaryBackground.backgroundColor} />
        ) : (
          <EmptyListView
            errorText={texts.loadDataError}
            iconLabel={texts.refreshButton}
            onIconPress={() => dispatch(updateStampCard(stampCardId))}
          />
        )}
      </View>
    );
  }
  // An empty backgroundColor falls back to the theme's colour too, not just a missing one.
  return (
    <PageBackground
      backgroundConfig={{
        uri: card.backgroundImageUrl,
        backgroundColor: card.backgroundColor || stylizeConst<string>('COLOR_PAGE_BACKGROUND'),
      }}
    >
      <BackgroundAnimation stylizeConst={stylizeConst} lottieFile={card.lottieFile} />
      <Turntable frontSide={<StampCardFront card={card} />} backSide={<StampCardBack card={card} />} />
    </PageBackground>
  );
}

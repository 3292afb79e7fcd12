import { ImageBackground, ScrollView } from 'react-native';
import { specificImages } from '@/core/config/specificImages';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { getStartData } from '@/core/session/appActions';
import { getAppStartData, selectCoordinates, selectStartDataRequestStatus } from '@/core/session/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { selectFavoriteVenues } from '@/features/venues/state/venuesSelectors';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { pictureFill } from '@/ui/pictureFill';
import { openHighlight, openVenue } from '../navigation/openHighlight';
import { FavouriteVenuesRow } from './FavouriteVenuesRow';
import { stylize, stylizeConst } from './frontPageStyles';
import { HighlightsList } from './HighlightsList';
import { MemberLevelInfo } from './MemberLevelInfo';
import { ShowAllButtons } from './ShowAllButtons';

type FrontPageTabProps = {
  navigator: Navigator;
  openRestaurantsTab: () => void;
  openOffersPage: () => void;
  openEventsPage: () => void;
};

const selectHighlights = (state: RootState) => getAppStartData(state)?.highlights;

/** What there is for this guest today: the membership, favourite venues, and what the brand highlights. */
export function FrontPageTab({
  navigator,
  openRestaurantsTab,
  openOffersPage,
  openEventsPage,
}: FrontPageTabProps) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const refreshing = isLoading(useAppSelector(selectStartDataRequestStatus));

  return (
    <ScrollView
      style={stylize('page')}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={() => dispatch(getStartData())}
          {...refreshColorsOf(stylizeConst)}
        />
      }
    >
      <ImageBackground
        source={specificImages.FRONT_PAGE_BACKGROUND}
        style={stylize('header')}
        imageStyle={pictureFill}
      >
        <MemberLevelInfo
          profile={useAppSelector(selectUserProfile)}
          verifyUser={() => navigator.push(routeTo('UserProfileContainer'))}
          openMemberCard={() => navigator.push(routeTo('MemberCardPage'))}
        />
        <FavouriteVenuesRow
          favoriteVenues={useAppSelector(selectFavoriteVenues)}
          openVenue={venue => openVenue(venue, { store, navigator })}
          openRestaurantsTab={openRestaurantsTab}
        />
      </ImageBackground>
      <HighlightsList
        highlights={useAppSelector(selectHighlights)}
        coordinates={useAppSelector(selectCoordinates)}
        openHighlight={highlight => openHighlight(highlight, { store, navigator })}
      />
      <ShowAllButtons openOffersPage={openOffersPage} openEventsPage={openEventsPage} />
    </ScrollView>
  );
}

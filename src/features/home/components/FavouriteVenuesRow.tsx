import { View } from 'react-native';
import type { VenueRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { mainValue } from '@/theme/mainValue';
import { SidewaysRow } from '@/ui/rows/SidewaysRow';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './frontPageStyles';
import { ShowAllButton } from './ShowAllButton';

type FavouriteVenuesRowProps = {
  favoriteVenues: VenueRecord[];
  openVenue: (venue: VenueRecord) => void;
  openRestaurantsTab: () => void;
};

export function FavouriteVenuesRow({
  favoriteVenues,
  openVenue,
  openRestaurantsTab,
}: FavouriteVenuesRowProps) {
  return (
    <View style={stylize('favorites')}>
      <Text role="heading" style={stylize('favoritesTitle')}>
        {texts.favoriteRestaurants}
      </Text>
      <SidewaysRow style={stylize('favoritesLine')} contentContainerStyle={stylize('favoritesLineContent')}>
        {favoriteVenues.map(venue => (
          <Touchable
            key={venue.id}
            feedback="highlight"
            pressColor={mainValue('COLOR_BUTTON_RIPPLE')}
            style={stylize('favorite')}
            onPress={() => openVenue(venue)}
          >
            <Text style={stylize('favoriteName')}>{venue.name}</Text>
          </Touchable>
        ))}
      </SidewaysRow>
      <ShowAllButton text={texts.showAllRestaurants} onPress={openRestaurantsTab} />
    </View>
  );
}

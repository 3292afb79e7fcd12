/*
 * Shows a map with a marker on the chosen place and, where the guest's position is known, a second
 * one on the guest. Both come from the store, so the route carries nothing for this page. The
 * callout on the place and the button below share one handler, which hands the coordinate and
 * title to the maps app. Without a place, an empty view stands in for the map and the button is
 * inactive.
 */
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { selectCoordinates } from '@/core/session/selectors';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { logError } from '@/platform/logError';
import type { PlaceMarker } from '@/platform/Map/contract';
import { openInMaps } from '@/platform/Map/openInMaps';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { PlaceMapView } from '@/ui/map/PlaceMapView';
import { Text } from '@/ui/Text';
import { selectShownPlace } from '../state/selectShownPlace';
import { stylize, stylizeConst } from './mapPageStyles';

const SOURCE_GPS_MARKER_ID = 'sourceGps';
const USER_GPS_MARKER_ID = 'userGps';

/** Where the event or the venue is that the guest came from, and the way there by the phone's maps app. */
export function GoogleMapPage() {
  const place = useAppSelector(selectShownPlace);
  const guest = guestMarker(useAppSelector(selectCoordinates));

  const goThere = () => {
    // A failure to open the maps app is caught and logged here; otherwise the rejected promise
    // would go unhandled.
    if (place) openInMaps(place.coordinate, place.title).catch(error => logError('Opening the maps', error));
  };
  return (
    <View style={stylize('page')}>
      {place ? (
        <PlaceMapView
          placeCoordinates={place.coordinate}
          pinColor={stylizeConst('COLOR_MAP_LINK')}
          tilesUrl={config.mapTilesUrl}
          markers={[
            {
              id: SOURCE_GPS_MARKER_ID,
              coordinate: place.coordinate,
              title: place.title,
              callout: <MarkerCallout title={place.title} address={place.address} />,
              onCallOutPress: goThere,
            },
            ...guest,
          ]}
        />
      ) : (
        <View style={stylize('page')} />
      )}
      <SubmitButton buttonText={texts.openInMapsLabel} notActive={!place} onPress={goThere} />
    </View>
  );
}

/** "60.17:24.94", where it is known. */
function guestMarker(coordinates: string | null): PlaceMarker[] {
  const [latitude, longitude] = coordinates?.split(':') ?? [];
  // The halves are tested as strings, before they become numbers: "0:24.94" passes, because "0" is
  // not an empty string, while the number 0 would look missing. "60.17" alone gives no marker. The
  // result is a list of none or one, which the page spreads into its markers.
  if (!latitude || !longitude) return [];
  const coordinate = { latitude: Number(latitude), longitude: Number(longitude) };
  return [{ id: USER_GPS_MARKER_ID, coordinate, title: texts.userMapLocationLabel }];
}

/** The whole of it is one link. */
function MarkerCallout({ title, address }: { title: string; address: string }) {
  // Nothing in here handles a press; the marker's `onCallOutPress` does.
  return (
    <View>
      <Text style={stylize('callOutTitle')}>{title}</Text>
      {address ? <Text style={stylize('callOutDescription')}>{address}</Text> : null}
      <View style={stylize('callOutLinkContainer')}>
        <Text style={stylize('callOutLink')}>{texts.openInMapsLabel.toUpperCase()}</Text>
      </View>
    </View>
  );
}

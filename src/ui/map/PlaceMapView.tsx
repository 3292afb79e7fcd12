import { StyleSheet } from 'react-native';
import MapView, { Callout, Marker } from 'react-native-maps';
import { COORDINATES_DELTA, type PlaceMapViewProps } from '@/platform/Map/contract';

/** A map around a place. */
export function PlaceMapView({
  placeCoordinates,
  markers = [],
  pinColor,
  mapViewStyle = styles.map,
}: PlaceMapViewProps) {
  return (
    <MapView style={mapViewStyle} initialRegion={{ ...placeCoordinates, ...COORDINATES_DELTA }}>
      {markers.map(({ id, coordinate, title, callout, onCallOutPress }) => (
        <Marker key={id} coordinate={coordinate} title={title} pinColor={pinColor as string}>
          {callout ? <Callout onPress={onCallOutPress}>{callout}</Callout> : null}
        </Marker>
      ))}
    </MapView>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });

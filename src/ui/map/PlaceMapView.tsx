/*
 * Shows markers on a native map that opens around the given place. On Android without a Google
 * Maps key it draws their callouts as pressable bubbles in a plain box instead. Both ways use the
 * same markers and the same `onCallOutPress`.
 */
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import MapView, { Callout, Marker } from 'react-native-maps';
import { readBuildEnvironment } from '@/core/config/buildEnvironment';
import { COORDINATES_DELTA, type PlaceMapViewProps } from '@/platform/Map/contract';
import { bubbleStyle } from './bubbleStyle';

/** A map around a place. */
export function PlaceMapView({
  placeCoordinates,
  markers = [],
  pinColor,
  mapViewStyle = styles.map,
}: PlaceMapViewProps) {
  // Android ends an app that draws a map without a key: the place's bubble stands alone then.
  if (Platform.OS === 'android' && !readBuildEnvironment().GOOGLE_MAPS_API_KEY) {
    // A marker that has only a title leaves nothing here. `noMap` comes last, so its centring wins
    // over the caller's style.
    return (
      <View style={[mapViewStyle, styles.noMap]}>
        {markers
          .filter(({ callout }) => callout)
          .map(({ id, callout, onCallOutPress }) => (
            <Pressable key={id} role="button" style={bubbleStyle} onPress={onCallOutPress}>
              {callout}
            </Pressable>
          ))}
      </View>
    );
  }
  // `initialRegion` only sets the first view: new `placeCoordinates` don't move a map that is
  // already shown, while markers follow their props.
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

const styles = StyleSheet.create({
  map: { flex: 1 },
  noMap: { alignItems: 'center', justifyContent: 'center' },
});

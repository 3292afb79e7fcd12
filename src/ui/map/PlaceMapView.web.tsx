import type { Map as LeafletMap } from 'leaflet';
import { useEffect, useReducer, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type DimensionValue } from 'react-native';
import { COORDINATES_DELTA, type PlaceMapViewProps, type PlaceMarker } from '@/platform/Map/contract';
import { systemLook } from '@/platform/systemLook';
import { untilLoaded } from '@/platform/untilLoaded';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import { bubbleStyle } from './bubbleStyle';

/** What moves a map. */
const moves = ['dragging', 'touchZoom', 'scrollWheelZoom', 'doubleClickZoom', 'keyboard'] as const;

/** A map around a place. It can be moved once there are pictures of it; until then the place stays in the middle. */
export function PlaceMapView({
  placeCoordinates: { latitude, longitude },
  markers = [],
  pinColor,
  tilesUrl,
  mapViewStyle = styles.map,
}: PlaceMapViewProps) {
  const box = useRef<View>(null);
  const [map, setMap] = useState<LeafletMap | null>(null);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    let made: LeafletMap | undefined;
    let left = false;
    const draw = async () => {
      const leaflet = await untilLoaded(() => import('leaflet'));
      if (left) return;
      const { latitudeDelta, longitudeDelta } = COORDINATES_DELTA;
      const fixed = Object.fromEntries(moves.map(move => [move, false]));
      const map = leaflet.map(box.current as unknown as HTMLElement, {
        ...fixed,
        zoomControl: false,
        zoomAnimation: false,
        attributionControl: false,
      });
      made = map;
      map.fitBounds([
        [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
        [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
      ]);
      map.on('move zoom resize', redraw);
      if (tilesUrl) {
        const tiles = leaflet.tileLayer(tilesUrl).addTo(map);
        tiles.once('tileload', () => moves.forEach(move => map[move].enable()));
      }
      setMap(map);
    };
    draw().catch(() => {});
    return () => {
      left = true;
      made?.remove();
    };
    // The first view stays: later places move the markers.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [tilesUrl]);

  return (
    <View style={mapViewStyle}>
      <style>{tileRules}</style>
      <View ref={box} style={StyleSheet.absoluteFill} />
      {markers.map(marker => {
        const { coordinate } = marker;
        const place = map?.latLngToContainerPoint([coordinate.latitude, coordinate.longitude]) ?? middle;
        // Until the map is there only the place itself has one.
        const isShown = map || (coordinate.latitude === latitude && coordinate.longitude === longitude);
        return isShown && <Pin key={marker.id} marker={marker} {...place} color={pinColor} />;
      })}
    </View>
  );
}

/** Of the library's style sheet, which would come with the app's first page, a map of pictures needs only this. */
const tileRules = `
  .leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-layer { position: absolute; left: 0; top: 0 }
  .leaflet-tile { max-width: none; visibility: hidden; user-select: none }
  .leaflet-tile-loaded { visibility: inherit }
  .leaflet-zoom-animated { transform-origin: 0 0 }
  .leaflet-touch-drag.leaflet-touch-zoom { touch-action: none }
`;

const middle = { x: '50%', y: '50%' } as const;

type PinProps = {
  marker: PlaceMarker;
  x: DimensionValue;
  y: DimensionValue;
  color: PlaceMapViewProps['pinColor'];
};

/** Points to its place. A press opens and closes its bubble; that of a place that leads on is open at first. */
function Pin({ marker: { title, callout, onCallOutPress }, x, y, color }: PinProps) {
  const [open, setOpen] = useState(Boolean(callout));
  return (
    <View style={[styles.pin, { left: x, top: y }]} pointerEvents="box-none">
      {open && (
        <Pressable role={onCallOutPress && 'button'} style={styles.bubble} onPress={onCallOutPress}>
          {callout ?? <Text style={styles.title}>{title}</Text>}
        </Pressable>
      )}
      <Pressable role="button" aria-label={title} aria-expanded={open} onPress={() => setOpen(!open)}>
        <Icon lib={IconLibs.FontAwesomeIcon} name="map-marker" size={44} color={color} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden' },
  pin: {
    position: 'absolute',
    alignItems: 'center',
    transform: [{ translateX: '-50%' }, { translateY: '-100%' }],
  },
  bubble: { ...bubbleStyle, marginBottom: 4 },
  title: { color: systemLook.text, fontSize: systemLook.textSize },
});

import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

export interface PlaceMarker {
  id: string;
  coordinate: Coordinate;
  title: string;
  /** Stands in the marker's bubble; without it the bubble has the title alone. */
  callout?: ReactNode;
  onCallOutPress?(): void;
}

export interface PlaceMapViewProps {
  /** The middle of the first view. */
  placeCoordinates: Coordinate;
  markers?: PlaceMarker[];
  pinColor?: ColorValue;
  /** In a browser, where the pictures of the map come from: "https://…/{z}/{x}/{y}.png". */
  tilesUrl?: string;
  mapViewStyle?: StyleProp<ViewStyle>;
}

/** The span of the first view, in degrees. */
export const COORDINATES_DELTA = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

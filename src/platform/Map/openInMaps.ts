import { Platform } from 'react-native';
import { links } from '../links/links';
import type { Coordinate } from './contract';

/** Hands a place to the phone's maps app; without one, its web page opens. */
export const openInMaps = ({ latitude, longitude }: Coordinate, title: string) =>
  links.open(
    Platform.OS === 'ios'
      ? `https://maps.apple.com/?ll=${latitude},${longitude}&q=${encodeURIComponent(title)}`
      : `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`,
  );

import { View } from 'react-native';
import type { Navigator } from '@/core/navigation/Navigator';

/** The venues, as the start pages show them. */
export function VenuesList(_props: { navigator: Navigator }) {
  return <View style={{ flex: 1 }} testID="coming-VenuesList" />;
}

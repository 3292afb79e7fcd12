import { View } from 'react-native';
import type { Navigator } from '@/core/navigation/Navigator';

/** The guest's coupons. */
export function CouponsPage(_props: { navigator: Navigator }) {
  return <View style={{ flex: 1 }} testID="coming-CouponsPage" />;
}

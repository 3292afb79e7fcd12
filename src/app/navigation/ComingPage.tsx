import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';

/** The empty place of a page that is still to come. */
export function ComingPage({ route }: ScreenProps) {
  return <View style={{ flex: 1 }} testID={`coming-${route.title}`} />;
}

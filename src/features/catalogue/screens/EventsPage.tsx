import { View } from 'react-native';
import type { Navigator } from '@/core/navigation/Navigator';

type EventsPageProps = {
  navigator: Navigator;
  openDrawer?: () => void;
  /** Whether the list has a menu button of its own. */
  navBar?: boolean;
};

/** The events that are on. */
export function EventsPage(_props: EventsPageProps) {
  return <View style={{ flex: 1 }} testID="coming-EventsPage" />;
}

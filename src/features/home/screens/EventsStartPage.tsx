import type { ScreenProps } from '@/core/navigation/Navigator';
import { EventsPage } from '@/features/events/screens/EventsPage';
import { useWaitingPushRoute } from '../hooks/useWaitingPushRoute';

/** The events as a page by themselves: where brands without tabs start. */
export function EventsStartPage({ navigator, openDrawer }: ScreenProps) {
  useWaitingPushRoute(navigator);
  return <EventsPage navigator={navigator} openDrawer={openDrawer} />;
}

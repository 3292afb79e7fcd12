import type { Navigator } from '@/core/navigation/Navigator';
import { EventsPage } from './EventsPage';

type EventsPageTabProps = {
  navigator: Navigator;
  /** Whether the list gets a menu button of its own: a tab bar has one already. */
  renderNavBar?: boolean;
  openDrawer?: () => void;
};

/** The events as a tab of a start page. */
export function EventsPageTab({ renderNavBar = false, ...page }: EventsPageTabProps) {
  return <EventsPage {...page} navBar={renderNavBar} />;
}

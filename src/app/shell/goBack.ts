import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { ticketsListRoute } from '@/core/navigation/ticketsListRoute';
import type { RootState } from '@/core/state/RootState';
import { selectIsSaving, selectProfileValues } from '@/features/account/state/userSelectors';
import { checkUserProfileSave } from './checkUserProfileSave';

/** Back to the tickets list where it lies in the stack, else one page back. */
export function backToTickets(navigator: Navigator) {
  const list = navigator.getCurrentRoutes().find(({ title }) => title === ticketsListRoute().title);
  if (list) navigator.popToRoute(list);
  else navigator.pop();
}

/** Leaves a page by the rules that the back key and the app bar's arrow share. */
export function goBack(route: RouteRecord, navigator: Navigator, state: RootState) {
  const { title, onBackPress } = route;
  if (title === 'TicketView' || (title === 'TicketForm' && route.renderedFromScanner)) {
    backToTickets(navigator);
  } else if (title === 'UserProfilePage') {
    // A save closes the page itself.
    if (selectIsSaving(state)) return;
    checkUserProfileSave(state.user.profile, selectProfileValues(state), { route, navigator });
  } else if (onBackPress) {
    onBackPress();
  } else {
    navigator.pop();
  }
}

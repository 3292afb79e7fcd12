/*
 * Checks the camera first, then the page, then the email address; without a verified one the
 * profile opens in place of the scanner.
 */
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { _showAlertEmailVerifiedByUser } from '@/features/account/navigation/_showAlertEmailVerifiedByUser';
import { selectEmailVerified } from '@/features/account/state/profileSelectors';
import { askForCamera } from '@/ui/scanner/askForCamera';

/** Adding a ticket takes the camera, and an account to keep the ticket in. */
export async function openTicketScanner(page: Pick<ScreenProps, 'navigator' | 'route'>, store: AppStore) {
  // The page is checked after the wait, because the guest may have left it meanwhile. The store is
  // read after it too.
  if (!(await askForCamera(store.dispatch)) || !isOnTop(page)) return;
  if (selectEmailVerified(store.getState())) return page.navigator.push(routeTo('ScannerPage'));
  _showAlertEmailVerifiedByUser();
  page.navigator.push(routeTo('UserProfileContainer'));
}

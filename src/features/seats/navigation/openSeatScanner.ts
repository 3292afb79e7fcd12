import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { askForCamera } from '@/ui/scanner/askForCamera';

/** The guest may have left the seat page by the time that the camera is allowed. */
export async function openSeatScanner(
  page: Pick<ScreenProps, 'navigator' | 'route'>,
  dispatch: AppStore['dispatch'],
) {
  if ((await askForCamera(dispatch)) && isOnTop(page)) page.navigator.push(routeTo('SeatScannerPage'));
}

import { shownAlert } from '@/platform/alert/alert.web';
import { useWatched } from '@/platform/watched';
import { AlertDialog } from './AlertDialog';

/** The place of the alerts, once in the app's root. The dialog's module runs with the first of them. */
export function AlertHost() {
  const alert = useWatched(shownAlert);
  return alert && <AlertDialog key={alert.id} alert={alert} />;
}

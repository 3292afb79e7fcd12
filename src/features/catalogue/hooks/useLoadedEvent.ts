/*
 * Watches the store for an event being loaded by id and reacts on the page that was on top when
 * loading began. Success opens the event's page, failure shows a toast.
 */
import { useRef } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { openEventPage } from '../navigation/openEventPage';
import { selectLoadedEvent, selectLoadEventError, selectLoadingEventId } from '../state/loadedEventSelectors';

/** Opens the event that was asked for by its id on this page, unless the guest has gone elsewhere meanwhile. */
export function useLoadedEvent(page: Pick<ScreenProps, 'navigator' | 'route'>) {
  const store = useAppStore();
  // A ref, as nothing drawn depends on it.
  const wasAskedHere = useRef(false);
  const isAwaited = () => wasAskedHere.current && isOnTop(page);

  useStoreChange(selectLoadingEventId, id => {
    // An emptied id is ignored, so that the answer still finds out where it was asked for.
    if (id) wasAskedHere.current = isOnTop(page);
  });
  useStoreChange(selectLoadedEvent, event => {
    if (event && isAwaited()) openEventPage(event, { store, navigator: page.navigator });
  });
  useStoreChange(selectLoadEventError, error => {
    if (error && isAwaited()) toast.show(texts.loadEventError);
  });
}

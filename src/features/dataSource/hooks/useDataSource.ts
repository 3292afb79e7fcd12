import { useEffect, useEffectEvent } from 'react';
import type { EventRecord, VenueRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppDispatch } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import type { DataSourceType } from '../state/mainReducer';
import { openDataSource } from '../state/openDataSource';

/**
 * The guest who looks at the page of an event or a venue shops there: when it opens, and again on coming back
 * from another one that was opened on top of it.
 */
export function useDataSource(
  { route }: Pick<ScreenProps, 'route'>,
  record: EventRecord | VenueRecord | null | undefined,
  type: DataSourceType,
) {
  const dispatch = useAppDispatch();
  const open = () => {
    if (record) dispatch(openDataSource(record, type));
  };
  const openFirst = useEffectEvent(open);

  // A change of the language draws all pages anew: their data are there.
  const isRedrawn = Boolean(route.languageChange);
  useEffect(() => {
    if (!isRedrawn) openFirst();
  }, [isRedrawn]);
  useStoreChange(selectRoute, focused => {
    if (focused === route) open();
  });
}

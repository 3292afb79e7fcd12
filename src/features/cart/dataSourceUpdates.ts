import type { RootState } from '@/core/state/RootState';
import { setDataSourceInstance } from '@/features/catalogue/state/mainReducer';

const kinds = {
  EVENT: (state: RootState) => state.mainReducer.get('currentEvent'),
  VENUE: (state: RootState) => state.venuesReducer.get('venue'),
};

/**
 * What a change of the current event or venue means for what the guest is shopping at. Another one takes its
 * place; a newer record of one only refreshes it, so that a late answer never takes the guest back.
 */
export function dataSourceUpdates(before: RootState, now: RootState) {
  const source = now.mainReducer.get('dataSourceInstance');
  const isSource = (type: string, id?: string) =>
    source?.id === id && now.mainReducer.get('dataSourceInstanceType') === type;

  return (['EVENT', 'VENUE'] as const).flatMap(type => {
    const old = kinds[type](before);
    const record = kinds[type](now);
    if (record === old || record === source) return [];
    if (!record) return isSource(type, old?.id) ? [setDataSourceInstance(null, type)] : [];
    return record.id !== old?.id || isSource(type, record.id) ? [setDataSourceInstance(record, type)] : [];
  });
}

import type { RootState } from '@/core/state/RootState';

/** The event or venue that the guest is shopping at: answers for any other come too late. */
export const getSelectedEntityId = (state: RootState) =>
  state.mainReducer.get('dataSourceInstance')?.id ?? null;
/** An event and a venue can have the same id. */
export const getSelectedEntityType = (state: RootState) => state.mainReducer.get('dataSourceInstanceType');

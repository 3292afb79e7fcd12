import type { RootState } from '@/core/state/RootState';
import type { DataSourceType } from './mainReducer';

export const selectCurrentEvent = (state: RootState) => state.mainReducer.get('currentEvent');
export const selectDataSource = (state: RootState) => state.mainReducer.get('dataSourceInstance');
export const selectDataSourceType = (state: RootState) => state.mainReducer.get('dataSourceInstanceType');
/** The start data's highlights, with what has since become of their coupons and stamp cards. */
export const selectHighlights = (state: RootState) => state.mainReducer.get('appStartData')?.highlights;
/** Null while the guest is nowhere. */
export const getSelectedEntityId = (state: RootState) => selectDataSource(state)?.id ?? null;

/** Whether the guest is shopping at this very event or venue: its products, seat and cart are then there. */
export const selectIsDataSource = (state: RootState, type: DataSourceType, id: string) =>
  selectDataSourceType(state) === type && selectDataSource(state)?.id === id;

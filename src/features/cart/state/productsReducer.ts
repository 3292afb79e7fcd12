import { List } from 'immutable';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice } from '@/core/state/slice';

type OptionModal = { values: List<unknown>; visible: boolean; modalTitle: string };

type ProductsFields = {
  selectOptionModalConfig: MapOf<OptionModal>;
  /** The shop whose pickup point the guest used last. */
  lastPickupPoint: string | null;
};

declare module '@/core/state/RootState' {
  interface RootState {
    productsReducer: MapOf<ProductsFields>;
  }
}

const initial = () =>
  mapOf<ProductsFields>({
    selectOptionModalConfig: mapOf<OptionModal>({ values: List(), visible: false, modalTitle: '' }),
    lastPickupPoint: null,
  });

export const productsReducer: FirstGenerationSlice<ProductsFields> = {
  initial,
  handlers: {
    [actionTypes.SET_SELECT_PRODUCT_OPTION_MODAL_CONFIG]: (state, { config }) =>
      state.update('selectOptionModalConfig', modal => setFields(modal, config)),
    [actionTypes.SET_LAST_PICKUP_POINT]: (state, { value }) => state.set('lastPickupPoint', value),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const setSelectProductOptionModalConfig = (config: Partial<OptionModal>) => ({
  type: actionTypes.SET_SELECT_PRODUCT_OPTION_MODAL_CONFIG,
  config,
});
export const setLastPickupPoint = (value: string | null) => ({
  type: actionTypes.SET_LAST_PICKUP_POINT,
  value,
});
export const selectLastPickupPoint = (state: RootState) => state.productsReducer.get('lastPickupPoint');

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setSelectProductOptionModalConfig | typeof setLastPickupPoint> {}
}

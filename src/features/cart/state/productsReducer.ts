import { List, Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

type OptionModal = { values: List<unknown>; visible: boolean; modalTitle: string };

export type ProductsFields = { selectOptionModalConfig: MapOf<OptionModal>; lastPickupPoint: unknown };

declare module '@/core/state/RootState' {
  interface RootState {
    productsReducer: MapOf<ProductsFields>;
  }
}

export const productsReducer: FirstGenerationSlice<ProductsFields> = {
  initial: () =>
    Map<ProductsFields>({
      selectOptionModalConfig: Map<OptionModal>({ values: List(), visible: false, modalTitle: '' }),
      lastPickupPoint: null,
    }),
  handlers: {},
};

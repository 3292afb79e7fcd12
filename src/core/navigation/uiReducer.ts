/*
 * Holds the interface state that pages share: the blocking shadow, the keyboard and the tab of the
 * start page. Creators make the actions, handlers set one field each, and the selectors read
 * single fields. RELOAD_APP swaps the whole map for a new one with the first values.
 */
import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice } from '@/core/state/slice';

type UiFields = { pageBlockerShadowVisible: boolean; keyboardIsOpened: boolean; startPageTab: number };

declare module '@/core/state/RootState' {
  interface RootState {
    uiReducer: MapOf<UiFields>;
  }
}

/**
 * A function, as it serves twice: for the first state and as the handler of RELOAD_APP, where it
 * ignores the state that it is given.
 */
const initial = () =>
  mapOf<UiFields>({ pageBlockerShadowVisible: false, keyboardIsOpened: false, startPageTab: 0 });

export const uiReducer: FirstGenerationSlice<UiFields> = {
  initial,
  handlers: {
    // A flag, not a count: after two blocks a single unblock already takes it to false.
    [actionTypes.BLOCK_PAGE_WITH_SHADOW]: state => state.set('pageBlockerShadowVisible', true),
    [actionTypes.UNBLOCK_PAGE_WITH_SHADOW]: state => state.set('pageBlockerShadowVisible', false),
    [actionTypes.SET_KEYBOARD_STATE]: (state, { opened }) => state.set('keyboardIsOpened', opened),
    [actionTypes.SET_START_PAGE_TAB]: (state, { startPageTab }) => state.set('startPageTab', startPageTab),
    [actionTypes.RELOAD_APP]: initial,
  },
};

export const blockPageWithShadow = () => ({ type: actionTypes.BLOCK_PAGE_WITH_SHADOW });
export const unblockPageWithShadow = () => ({ type: actionTypes.UNBLOCK_PAGE_WITH_SHADOW });
export const setKeyboardState = (opened: boolean) => ({ type: actionTypes.SET_KEYBOARD_STATE, opened });
/**
 * Takes an index as in `tabPages`: 2 selects `OffersPage`.
 */
export const setStartPageTab = (startPageTab: number) => ({
  type: actionTypes.SET_START_PAGE_TAB,
  startPageTab,
});
/** Takes the first-generation slices back to their first values. */
export const reloadApp = () => ({ type: actionTypes.RELOAD_APP });

const field = fieldsOf('uiReducer');
/**
 * `??` steps in only for null or undefined, so the caller gets a number: 0, the `FrontPageTab`,
 * when the field has none.
 */
export const selectStartPageTab = (state: RootState) => field('startPageTab')(state) ?? 0;
export const selectKeyboardIsOpened = field('keyboardIsOpened');
export const selectPageBlockerShadowVisible = field('pageBlockerShadowVisible');

declare module '@/core/state/Actions' {
  interface Actions extends Made<
    | typeof blockPageWithShadow
    | typeof unblockPageWithShadow
    | typeof setKeyboardState
    | typeof setStartPageTab
    | typeof reloadApp
  > {}
}

import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';

export const types = { SIGN_OUT_SUCCESS: createType('SIGN_OUT_SUCCESS', 'auth') };

/** The guest has left: all slices forget them, but for those of the device. */
export const signOutSuccess = () => ({ type: types.SIGN_OUT_SUCCESS });

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof signOutSuccess> {}
}

import type { ActionCodeResult } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

/** What the guest is typing. */
export const setCode = (code = '') => ({ type: actionTypes.SET_CODE, code });
/** `atPlace`: on the pages of an event or a venue, whose cart then gets a discount. */
export const sendCode = (code: string, atPlace = false) => ({
  type: actionTypes.SEND_CODE,
  url: serverUrl(path`/actioncode?code=${code}`),
  method: 'PUT',
  code,
  atPlace,
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setCode>, Requested<typeof sendCode, ActionCodeResult> {}
}

import type { ActionCodeResult } from '@/api/records';
import { config } from '@/core/config/config';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

/** What the guest is typing. */
export const setCode = (code = '') => ({ type: actionTypes.SET_CODE, code });
export const sendCode = (code: string) => ({
  type: actionTypes.SEND_CODE,
  url: `${config.apiUrl}/actioncode?code=${encodeURIComponent(code)}`,
  method: 'PUT',
  code,
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setCode>, Requested<typeof sendCode, ActionCodeResult> {}
}

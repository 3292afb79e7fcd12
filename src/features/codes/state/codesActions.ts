import { config } from '@/core/config/config';
import { actionTypes } from '@/core/state/actionTypes';

/** What the guest is typing. */
export const setCode = (code = '') => ({ type: actionTypes.SET_CODE, code });
export const sendCode = (code: string) => ({
  type: actionTypes.SEND_CODE,
  url: `${config.apiUrl}/actioncode?code=${encodeURIComponent(code)}`,
  method: 'PUT',
  isRSAA: true,
});

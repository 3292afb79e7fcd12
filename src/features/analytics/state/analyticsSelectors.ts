import { getIfFacebookEnabled, getIfFirebaseEnabled } from '@/core/config/selectors';
import { getUserToken } from '@/core/session/selectors';
import type { RootState } from '@/core/state/RootState';

export const getId = (state: RootState) => getUserToken(state) || null;
/** The server's switches, for the newer generation. The middleware goes by the build's. */
export const isEnabledFirebase = getIfFirebaseEnabled;
export const isEnabledFBAnalytics = getIfFacebookEnabled;

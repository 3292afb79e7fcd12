/*
 * A browser has no app store, so there is never a referrer.
 */
import type { InstallReferrer } from './contract';

export const installReferrer: InstallReferrer = {
  getReferrer: async () => null,
  deleteReferrer: async () => {},
};

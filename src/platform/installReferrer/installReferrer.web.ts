import type { InstallReferrer } from './contract';

export const installReferrer: InstallReferrer = { get: async () => null, forget: async () => {} };

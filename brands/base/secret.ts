/**
 * Signs the first-generation requests when a build sets no `secret` of its own. The demo server checks with it;
 * a build for a real server brings the secret that it shares with that server.
 */
export const DEFAULT_NETWORK_SECRET = '340089e9-19da-4e9d-9b30-8817bf151fd4';

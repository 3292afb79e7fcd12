/** What a builder sets in the environment, and a bundle holds. */
exports.settingNames = [
  'SERVER_URL',
  'NETWORK_SECRET',
  'TAVLERO_DOMAIN_REFERENCE',
  'NETS_MERCHANT_ID',
  'NETS_IS_TEST_MODE',
  'GCM_SENDER_ID',
  'IOS_CLIENT_ID',
  'GOOGLE_WEB_CLIENT_ID',
  'GOOGLE_MAPS_API_KEY',
  'E2E',
];

// Android: the app asks for no more than it uses, whatever its packages bring along.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const unused = [
  // We only brighten our own window.
  'android.permission.WRITE_SETTINGS',
  // Expo's template has these; a debug build gets the first from its own manifest.
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.WRITE_EXTERNAL_STORAGE',
  // No notification is planned for later.
  'android.permission.RECEIVE_BOOT_COMPLETED',
  // Firebase and Facebook would read the advertising id.
  'com.google.android.gms.permission.AD_ID',
  'android.permission.ACCESS_ADSERVICES_AD_ID',
  'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
  'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
  'android.permission.ACCESS_ADSERVICES_TOPICS',
];

/** The Bluetooth package's manifest promises "neverForLocation", and Android then hides beacons. */
const withBeaconsHeard = config =>
  withAndroidManifest(config, step => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(step.modResults);
    const name = 'android.permission.BLUETOOTH_SCAN';
    manifest['uses-permission'] = [
      ...(manifest['uses-permission'] ?? []).filter(({ $ }) => $['android:name'] !== name),
      { $: { 'android:name': name, 'tools:remove': 'android:usesPermissionFlags' } },
    ];
    return step;
  });

module.exports = config => withBeaconsHeard(AndroidConfig.Permissions.withBlockedPermissions(config, unused));

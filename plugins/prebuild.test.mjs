// Generates the native projects and reads them. Run with `node --test plugins/prebuild.test.mjs`.
import assert from 'node:assert/strict';
import { existsSync, readFileSync } from 'node:fs';
import { describe, test } from 'node:test';
import { madeUpKeys, scratchProject } from './scratchProject.mjs';

/**
 * plugins/services.js links or leaves out these four together, so expo-notifications comes and
 * goes with Firebase's keys.
 */
const firebase = [
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-firebase/messaging',
  'expo-notifications',
];
const facebook = 'react-native-fbsdk-next';
const google = '@react-native-google-signin/google-signin';
/**
 * Needs no keys: its Android list of settings in plugins/services.js is empty, and `every` holds
 * for an empty list. iOS has no list there, so the package is expected on Android alone.
 */
const bluetooth = 'react-native-ble-manager';
const manifestFile = 'android/app/src/main/AndroidManifest.xml';

/**
 * Picks some of the made-up keys. The prebuild runs with the others set to empty strings, which
 * count as unset even if the developer's own shell has them.
 */
const only = (...names) => Object.fromEntries(names.map(name => [name, madeUpKeys[name]]));

/** `keys` are those that the native build runs with: they must not count. */
async function assertLinked(project, platform, expected, keys) {
  const { names, dependencies } = await project.linked(platform, keys);
  // Two packages that no key decides about. Without this check an empty answer would pass wherever
  // no service is expected.
  assert.ok(names.includes('expo-location') && names.includes('react-native-screens'));
  // Names are matched by pattern, not against the lists above, so a service package that nobody
  // expected fails the test too.
  const services = names.filter(name => /firebase|notifications|fbsdk|facebook|google|-ble-/.test(name));
  assert.deepEqual(services, expected.toSorted());
  return dependencies;
}

function assertPermissions(project) {
  const entries = project.read(manifestFile).match(/<uses-permission[^>]*>/g);
  // The manifest also holds entries that only tell Gradle to drop a permission. `named(true)`
  // gives those and `named(false)` the ones asked for, each cut to what follows the last dot:
  // `android.permission.CAMERA` becomes `CAMERA`.
  const named = removed =>
    entries
      .filter(entry => entry.includes('tools:node="remove"') === removed)
      .map(entry => entry.match(/android:name="[^"]*\.(\w+)"/)[1]);
  // The whole list must match, so a config plugin that adds one more permission to this manifest
  // fails here.
  assert.deepEqual(named(false).sort(), [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'CAMERA',
    'INTERNET',
    'VIBRATE',
  ]);
  for (const name of ['WRITE_SETTINGS', 'AD_ID', 'ACCESS_ADSERVICES_AD_ID'])
    assert.ok(named(true).includes(name), name);
  // The entry for scanning stays, but drops the flag that the Bluetooth package's own manifest
  // would merge in.
  assert.match(entries.join(), /BLUETOOTH_SCAN" tools:remove="android:usesPermissionFlags"/);

  const plist = project.readIos('Info.plist');
  // The lookahead leaves the common ending off: `NSCameraUsageDescription` is listed as
  // `NSCamera`. One more description, or one less, fails.
  assert.deepEqual(plist.match(/\w+(?=UsageDescription)/g).sort(), [
    'NSCamera',
    'NSLocationWhenInUse',
    'NSMotion',
  ]);
  assert.match(plist, /WhenInUseUsageDescription<\/key>\s*<string>Sijainnin/);
  assert.match(plist, /NSMotionUsageDescription<\/key>\s*<string>Liiketietojen/);
}

/** iOS ends an app without scenes at its launch, and draws its own parts in a language that the app declares. */
function assertScenesInFinnish(project) {
  // Without white space a key and its value stand side by side, however the file is indented.
  const plist = project.readIos('Info.plist').replace(/\s+/g, '');
  assert.match(plist, /<key>UISceneDelegateClassName<\/key><string>EXExpoAppSceneDelegate</);
  assert.match(plist, /<key>CFBundleLocalizations<\/key><array><string>fi<\/string><\/array>/);
  assert.match(plist, /<key>CFBundleDevelopmentRegion<\/key><string>fi</);
  const delegate = project.readIos('AppDelegate.swift');
  assert.match(delegate, /class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider/);
  assert.doesNotMatch(delegate, /UIWindow\(frame/);
}

/** Those that only the script loads have no bold on Android. */
function assertFontsOnAndroid(project) {
  const script = readFileSync(new URL('../src/theme/fonts.ts', import.meta.url), 'utf8');
  // Takes the keys of lines such as `'Some Font': require(...)` from the source text, with or
  // without quotes. They must stand exactly two spaces deep, or they are not found.
  const names = [...script.matchAll(/^ {2}'?([\w -]+)'?: require/gm)].map(([, name]) => name);
  const registered = project
    .read('android/app/src/main/java/test/feldraven/app/MainApplication.kt')
    .matchAll(/addCustomFont\(this, "(.+)",/g);
  assert.deepEqual(Array.from(registered, ([, name]) => name).sort(), names.sort());
  // Two empty lists are equal too, so patterns that no longer find anything must fail here.
  assert.ok(names.length > 0);
}

function assertNoFirebaseOnIos(project) {
  assert.doesNotMatch(project.readIos('AppDelegate.swift'), /Firebase|didReceiveRemoteNotification/);
  assert.doesNotMatch(project.readIos('Info.plist'), /remote-notification/);
  assert.doesNotMatch(project.readIos('*.entitlements'), /aps-environment/);
}

const assertNoFirebaseOnAndroid = project =>
  assert.doesNotMatch(project.read('android/app/build.gradle'), /google-services/);

// Each test generates projects in a folder of its own, so two can run side by side.
describe('the prebuild', { concurrency: 2 }, () => {
  test('without keys leaves the services out, also when keys turn up later', async t => {
    const project = scratchProject(t);
    await project.prebuild();
    // The keys turn up only after the prebuild here. The services recorded in services.json, and
    // the exclusions written into the native projects, must outweigh them.
    await assertLinked(project, 'android', [bluetooth], madeUpKeys);
    await assertLinked(project, 'ios', [], madeUpKeys);
    assertNoFirebaseOnAndroid(project);
    assertNoFirebaseOnIos(project);
    assert.doesNotMatch(project.read(manifestFile) + project.readIos('Info.plist'), /facebook|googleuser/i);
    assertPermissions(project);
    assertScenesInFinnish(project);
    assertFontsOnAndroid(project);
    const icon = project.read('android/app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml');
    assert.match(icon, /<background android:drawable="@color\/iconBackground"\/>\s*<foreground/);
  });

  test('with all keys links the services and sets them up', async t => {
    const project = scratchProject(t);
    const { read, readIos } = project;
    await project.prebuild(madeUpKeys);
    await assertLinked(project, 'android', [...firebase, facebook, google, bluetooth]);
    await assertLinked(project, 'ios', [...firebase, facebook, google]);
    assertPermissions(project);
    assertScenesInFinnish(project);

    assert.match(read('android/build.gradle'), /classpath 'com.google.gms:google-services/);
    assert.match(read('android/app/build.gradle'), /apply plugin: 'com.google.gms.google-services'/);
    assert.equal(read('android/app/google-services.json'), read(madeUpKeys.GOOGLE_SERVICES_JSON));
    assert.match(read('android/app/src/main/res/values/strings.xml'), /facebook_app_id">1234567890</);
    assert.match(
      read('android/app/src/main/res/values/strings.xml'),
      /facebook_client_token">made-up-token</,
    );
    assert.ok(existsSync(project.at('android/app/src/main/res/drawable-xxxhdpi/notification_icon.png')));
    const manifest = read(manifestFile);
    assert.match(manifest, /firebase.messaging.default_notification_icon" android:resource="@drawable/);
    assert.match(manifest, /AutoLogAppEventsEnabled" android:value="false"/);
    assert.match(manifest, /AdvertiserIDCollectionEnabled" android:value="false"/);
    // The messaging package's manifest has these too, and Gradle refuses to merge two values.
    assert.doesNotMatch(manifest, /firebase.messaging.default_notification_(channel_id|color)/);

    assert.equal(readIos('GoogleService-Info.plist'), read(madeUpKeys.GOOGLE_SERVICES_PLIST));
    assert.match(readIos('AppDelegate.swift'), /FirebaseApp\.configure\(\)/);
    assert.match(readIos('*.entitlements'), /aps-environment/);
    assert.match(read('ios/Podfile'), /\$RNFirebaseAnalyticsWithoutAdIdSupport = true/);
    assert.match(read('ios/Podfile'), /\$RNFirebaseDisableSPM = true/);
    const pods = JSON.parse(read('ios/Podfile.properties.json'));
    assert.equal(pods['ios.useFrameworks'], 'static');
    assert.match(pods['ios.forceStaticLinking'], /RNFBMessaging/);
    // A push that wakes the app brings no scene, and its handler is JavaScript.
    assert.match(
      readIos('AppDelegate.swift'),
      /didReceiveRemoteNotification[^}]*startScript\([^]*}\n}\n[^]*initializeReactHostWithLaunchOptions:/,
    );
    // The last two entries are URL schemes made from keys: `fb` before the Facebook app id, and
    // the iOS client id with its parts turned round, from `1-ios.apps.googleusercontent.com` to
    // `com.googleusercontent.apps.1-ios`.
    const plist = readIos('Info.plist').replace(/\s+/g, '');
    for (const entry of [
      '<key>UIBackgroundModes</key><array><string>remote-notification</string>',
      '<key>FacebookAppID</key><string>1234567890</string>',
      '<key>FacebookClientToken</key><string>made-up-token</string>',
      '<key>FacebookAutoLogAppEventsEnabled</key><false/>',
      '<key>FacebookAdvertiserIDCollectionEnabled</key><false/>',
      '<string>fb1234567890</string>',
      '<string>com.googleusercontent.apps.1-ios</string>',
    ]) {
      assert.ok(plist.includes(entry), entry);
    }
  });

  test('takes Firebase and Google for Android alone', async t => {
    const project = scratchProject(t);
    // The web client id is Google's `shared` setting. Without `IOS_CLIENT_ID` it raises no fault
    // on iOS, where Google is just left out.
    await project.prebuild(only('GOOGLE_SERVICES_JSON', 'GOOGLE_WEB_CLIENT_ID'));
    const linked = await assertLinked(project, 'android', [...firebase, google, bluetooth]);
    await assertLinked(project, 'ios', []);
    assertNoFirebaseOnIos(project);
    // Leaving a package out of one platform must not cost it its own settings for the other.
    assert.match(linked['@react-native-firebase/app'].platforms.android.cmakeListsPath, /src.reactnative/);
  });

  test('takes Firebase for iOS alone', async t => {
    const project = scratchProject(t);
    await project.prebuild(only('GOOGLE_SERVICES_PLIST'));
    await assertLinked(project, 'android', [bluetooth]);
    const linked = await assertLinked(project, 'ios', firebase);
    assertNoFirebaseOnAndroid(project);
    // The package's own build phase for iOS must survive, although Android leaves the package out.
    assert.equal(linked['@react-native-firebase/app'].platforms.ios.scriptPhases.length, 1);
  });

  // `IOS_CLIENT_ID` alone is a fault, while `GOOGLE_WEB_CLIENT_ID` alone is none, since only the
  // shared setting may stand by itself. A file that a setting names must exist.
  for (const [keys, sentence] of [
    [only('FACEBOOK_APP_ID'), 'FACEBOOK_APP_ID is set, but FACEBOOK_CLIENT_TOKEN is not'],
    [only('IOS_CLIENT_ID'), 'IOS_CLIENT_ID is set, but GOOGLE_WEB_CLIENT_ID is not'],
    [{ GOOGLE_SERVICES_JSON: 'lost.json' }, 'GOOGLE_SERVICES_JSON names lost.json, which is no file'],
    [{ GOOGLE_SERVICES_PLIST: 'lost.plist' }, 'GOOGLE_SERVICES_PLIST names lost.plist, which is no file'],
  ]) {
    // The sentence is found in the rejection because `execFile` puts what the command wrote to
    // stderr into the error's message.
    test(`stops with "${sentence}"`, t =>
      assert.rejects(scratchProject(t).prebuild(keys), new RegExp(sentence)));
  }
});

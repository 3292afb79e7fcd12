// Reads what `npm test` has built: the phones' services belong in the phones' bundles, and in no script of browsers.
import assert from 'node:assert/strict';
import { execFileSync, spawnSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { test } from 'node:test';
import { bin, quietExpo } from './tools.mjs';

const phones = '.cache/phones/release';
const adaptersFolder = 'src/platform/realServices';
/**
 * Read from the source text, so a new adapter is checked without a change here:
 * `require('./push')` would become `src/platform/realServices/push.ts`. Only single quotes and a
 * leading `./` match.
 */
const adapters = [
  ...readFileSync(`${adaptersFolder}/linkedServices.ts`, 'utf8').matchAll(/require\('\.\/(.+?)'\)/g),
].map(([, name]) => `${adaptersFolder}/${name}.ts`);

/** A text of each package that outlives minifying, and that the app's own code doesn't have. */
const marks = [
  'NativeRNFBTurboUtils',
  'NativeRNFBTurboMessaging',
  'NativeRNFBTurboAnalytics',
  'ExpoNotificationScheduler',
  '@firebase/app',
  '@firebase/auth',
  '@firebase/database',
  'FBLoginManager',
  'RNGoogleSignin: offline use',
  'getBondedPeripherals',
];

/**
 * Throws when nothing matches, so no check passes for want of files. Reading as latin1 makes one
 * character of each byte, which is enough to find the marks, all plain ASCII.
 */
function filesOf(build, platform, extension) {
  const folder = path.join(build, '_expo/static/js', platform);
  const names = readdirSync(folder).filter(name => name.endsWith(extension));
  assert.ok(names.length > 0, `${folder} has no ${extension}`);
  return names.map(name => ({ name, text: readFileSync(path.join(folder, name), 'latin1') }));
}

for (const platform of ['android', 'ios']) {
  test(`the ${platform} bundle holds every adapter with its packages`, () => {
    const { sources } = JSON.parse(filesOf(phones, platform, '.map')[0].text);
    // With no adapters the filter below would give an empty list too, and pass.
    assert.ok(adapters.length > 0);
    assert.deepEqual(
      adapters.filter(file => !sources.some(source => source.endsWith(file))),
      [],
    );
    // The ending `.js` leaves out the `.js.map` files and the `.js.hbc` files that the next test
    // writes into this folder.
    const [{ text }] = filesOf(phones, platform, '.js');
    assert.deepEqual(
      marks.filter(mark => !text.includes(mark)),
      [],
    );
  });
}

test('the phones’ engine compiles both bundles', () => {
  const system = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];
  const compiler = path.join('node_modules/hermes-compiler/hermesc', system, 'hermesc');
  for (const platform of ['android', 'ios']) {
    const [{ name }] = filesOf(phones, platform, '.js');
    const bundle = path.join(phones, '_expo/static/js', platform, name);
    // A non-zero exit of the compiler throws, and that fails the test.
    execFileSync(compiler, ['-emit-binary', '-O0', '-w', '-out', `${bundle}.hbc`, bundle]);
  }
});

test('a release for phones isn’t built without its server’s address', () => {
  // The empty address overrides one from the shell, and `EXPO_NO_DOTENV` in `quietExpo` keeps a
  // `.env` file from filling it in.
  const env = { ...process.env, ...quietExpo, SERVER_URL: '' };
  const build = ['export', '-p', 'ios', '--output-dir', '.cache/phones/unmade'];
  const { status, stderr } = spawnSync(bin('expo'), build, { env, encoding: 'utf8' });
  // The status alone could come from another failure, so the message is checked as well.
  assert.equal(status, 1);
  assert.match(stderr, /SERVER_URL is not set/);
});

test('no script of the web app holds any of them', () => {
  // Goes through all the scripts, not just the first: a mark may sit in any chunk. Each hit is
  // listed with its script's name.
  for (const { name, text } of filesOf('dist', 'web', '.js')) {
    assert.deepEqual(
      marks.filter(mark => text.includes(mark)).map(mark => `${name}: ${mark}`),
      [],
    );
  }
});

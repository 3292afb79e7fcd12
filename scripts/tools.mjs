// What the project's commands share. Plain Node.js: nothing is installed yet when they begin.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { keyNames } from '../plugins/services.js';
import { chosenBrand } from './brand.js';
import { findChromium } from './chromium.js';
import { settingNames } from './settings.js';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
process.chdir(root);

/** Expo's tool then asks no questions, looks for no servers, and leaves the settings for guests' builds in their file. */
export const quietExpo = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

export const say = text => console.log(`\n▸ ${text}`);

export function fail(text) {
  console.error(`\n✖ ${text}`);
  process.exit(1);
}

/** Runs a command and ends everything when it fails. */
export function run(command, args, { env = {}, quiet = false } = {}) {
  const result = spawnSync(command, args, {
    stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    encoding: 'utf8',
    env: { ...process.env, ...env },
  });
  if (result.status === 0) return;
  if (result.error) fail(`${command} could not be started: ${result.error.message}`);
  if (quiet) console.error(result.stdout, result.stderr);
  fail(`${[command, ...args].join(' ')} failed.`);
}

/** Runs `[command, args, env]` side by side until one of them ends or this process is told to: then all end. */
export function runUntilStopped(...commands) {
  const tasks = commands.map(([command, args, env]) =>
    spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } }),
  );
  let stopped = false;
  const stop = () => {
    stopped = true;
    tasks.forEach(task => task.kill());
  };
  for (const task of tasks) {
    task.on('exit', status => {
      if (!stopped) process.exitCode = status ?? 1;
      stop();
    });
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
}

/** Tests and benchmarks are of the usual build at the demo server, whatever this shell is set to build. */
export function forgetSettings() {
  for (const name of ['BRAND', ...settingNames, ...keyNames]) delete process.env[name];
}

export const bin = name => path.join('node_modules', '.bin', name);

const hashOf = (files, text = '') => {
  const hash = createHash('sha256').update(text);
  for (const file of files) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
};

const readStamp = file => (existsSync(file) ? readFileSync(file, 'utf8') : '');

/** Whether every package of the lock file lies in `node_modules` in its version. */
function packagesAreThere() {
  const packagesOf = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
  const installed = packagesOf(path.join('node_modules', '.package-lock.json'));
  return Object.entries(packagesOf('package-lock.json')).every(
    ([name, { version, optional }]) => !name || optional || installed[name]?.version === version,
  );
}

export function installPackages() {
  if (packagesAreThere()) return;
  say('Installing the packages (about a minute, only when they changed)');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

function filesBelow(entry) {
  if (!existsSync(entry)) return [];
  if (statSync(entry).isFile()) return [entry];
  return readdirSync(entry)
    .sort()
    .flatMap(name => filesBelow(path.join(entry, name)));
}

const appSources = ['app.config.ts', 'assets', 'babel.config.js', 'brands', 'index.ts', 'metro.config.js'];
appSources.push('package-lock.json', 'public', 'src', 'texts', 'tsconfig.json');

/** Builds the app into a folder, unless it is there already for these very sources, settings and brand. */
function exportApp(folder, brand, env, options = ['-p', 'web']) {
  const stamp = path.join(folder, '.sources');
  const sources = appSources.flatMap(filesBelow).filter(file => !/\.test\.tsx?$/.test(file));
  const settings = settingNames.map(name => env[name] ?? process.env[name]);
  const wanted = `${brand} ${hashOf(sources, [...settings, ...options].join())}`;
  if (readStamp(stamp) === wanted) return;
  say(`Building the app of ${brand} into ${folder} (about half a minute, only when something changed)`);
  run(bin('expo'), ['export', ...options, '--output-dir', folder], {
    env: { ...quietExpo, BRAND: brand, ...env },
    quiet: true,
  });
  mkdirSync(folder, { recursive: true });
  writeFileSync(stamp, wanted);
}

/** The build for developers: with the gallery, and open to browser tests. */
export const buildWeb = () => exportApp('dist', chosenBrand(), { EXPO_PUBLIC_GALLERY: '1' });

/** The build as guests get it. Browser tests ask for it with `guestsBuild`. */
export const buildForGuests = brand =>
  exportApp(`.cache/guests/${brand}`, brand, { EXPO_PUBLIC_GALLERY: '' });

/** The tests lead this address to their demo servers. With these settings the app misses nothing but the services. */
const phoneSettings = {
  SERVER_URL: 'http://demo.test/user',
  NETWORK_SECRET: 'phones',
  NETS_MERCHANT_ID: 'demo',
};
const bothPhones = ['-p', 'android', '-p', 'ios', '--no-bytecode', '--no-minify'];

/** The phones' bundles as for a release, but readable: `e2e/phones/` runs them. */
export const buildPhones = () =>
  exportApp('.cache/phones/release', 'Zef', { ...phoneSettings, EXPO_PUBLIC_GALLERY: '' }, [
    ...bothPhones,
    '--source-maps',
  ]);

/** The same for developers: open to tests, and with all that React and React Native check only there. */
export const buildPhonesForDevelopers = () =>
  exportApp('.cache/phones/developers', 'Zef', { ...phoneSettings, EXPO_PUBLIC_GALLERY: '1' }, [
    ...bothPhones,
    '--dev',
  ]);

/** The small app beside which the benchmarks measure the start. */
export function buildFloor() {
  const [project, folder] = ['e2e/bench/floor', path.resolve('.cache/floor')];
  const stamp = path.join(folder, '.sources');
  const wanted = hashOf(['package-lock.json', `${project}/index.tsx`, `${project}/metro.config.js`]);
  if (readStamp(stamp) === wanted) return;
  say('Building the floor (only when the packages changed)');
  run(bin('expo'), ['export', '--output-dir', folder, project], { env: quietExpo, quiet: true });
  writeFileSync(stamp, wanted);
}

/** The browser for the tests: the machine's own, else Debian's, else a sentence that says what to do. */
export function needChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    say('Installing Chromium for the browser tests');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-qq'], { quiet: true });
    run(
      'apt-get',
      ['install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-noto-color-emoji'],
      { env, quiet: true },
    );
  }
  return (
    findChromium() ??
    fail('The browser tests need Chromium or Chrome. Install it, or set CHROMIUM to the path of the program.')
  );
}

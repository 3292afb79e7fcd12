// For the prebuild's tests: a copy of the project's build settings in a folder of its own.
import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { quietExpo, root } from '../scripts/tools.mjs';

const copied = [
  'app.config.ts',
  'assets',
  'brands',
  'package.json',
  'plugins',
  'react-native.config.js',
  'scripts',
];

export const madeUpKeys = {
  GOOGLE_SERVICES_JSON: 'android-keys.json',
  GOOGLE_SERVICES_PLIST: 'ios-keys.plist',
  FACEBOOK_APP_ID: '1234567890',
  FACEBOOK_CLIENT_TOKEN: 'made-up-token',
  GOOGLE_WEB_CLIENT_ID: '1-web.apps.googleusercontent.com',
  IOS_CLIENT_ID: '1-ios.apps.googleusercontent.com',
};
const noKeys = Object.fromEntries(Object.keys(madeUpKeys).map(name => [name, '']));

/** The folder goes when the test ends. */
export function scratchProject(test) {
  const folder = mkdtempSync(path.join(tmpdir(), 'prebuild-'));
  const at = (...names) => path.join(folder, ...names);
  test.after(() => rmSync(folder, { recursive: true }));
  for (const name of copied) cpSync(path.join(root, name), at(name), { recursive: true });
  mkdirSync(at('scratch'));
  symlinkSync(path.join(root, 'node_modules'), at('node_modules'), 'junction');
  writeFileSync(at(madeUpKeys.GOOGLE_SERVICES_JSON), '{ "project_info": { "project_id": "made-up" } }');
  writeFileSync(
    at(madeUpKeys.GOOGLE_SERVICES_PLIST),
    '<?xml version="1.0"?><plist version="1.0"><dict><key>PROJECT_ID</key><string>made-up</string></dict></plist>',
  );

  const run = async (command, args, keys) => {
    // Expo unpacks its template there, and leaves it.
    const env = { ...process.env, ...quietExpo, ...noKeys, ...keys, TMPDIR: at('scratch') };
    return (await promisify(execFile)(at('node_modules', '.bin', command), args, { cwd: folder, env }))
      .stdout;
  };
  const read = name => readFileSync(at(name), 'utf8');
  const autolinking = async (args, keys) =>
    JSON.parse(await run('expo-modules-autolinking', [...args, '--json'], keys));

  return {
    at,
    read,
    /** The template comes with Expo's package, so nothing is fetched. */
    prebuild: keys =>
      run('expo', ['prebuild', '--no-install', '--template', at('node_modules/expo/template.tgz')], keys),
    /** A file in the iOS app's own folder, which is named after the app. */
    readIos(name) {
      const app = path.parse(readdirSync(at('ios')).find(entry => entry.endsWith('.xcodeproj'))).name;
      return read(path.join('ios', app, name.replace('*', app)));
    },
    /** What Gradle or CocoaPods would link, asked as they ask: React Native's packages and Expo's modules. */
    async linked(platform, keys) {
      const [, exclude = '[]'] =
        read(platform === 'ios' ? 'ios/Podfile' : 'android/settings.gradle').match(
          /exclude(?::| =) (\[.*\])/,
        ) ?? [];
      const excluded = JSON.parse(exclude).flatMap(name => ['--exclude', name]);
      const [{ dependencies }, { modules }] = await Promise.all([
        autolinking(['react-native-config', '--platform', platform], keys),
        autolinking(['resolve', '--platform', platform === 'ios' ? 'apple' : platform, ...excluded], keys),
      ]);
      const names = [...Object.keys(dependencies), ...modules.map(({ packageName }) => packageName)];
      return { names: [...new Set(names)].sort(), dependencies };
    },
  };
}

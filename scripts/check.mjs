// npm run check: what can be told without a browser. npm test: all of it.
import { bin, installPackages, needChromium, quietExpo, run, runAll, say } from './tools.mjs';

const everything = process.argv.includes('--all');
// The tests choose their brands themselves.
delete process.env.BRAND;

installPackages();
const chromium = everything && needChromium();

say('Types, lint, format and unit tests');
await runAll([
  ['Types for phones', bin('tsc'), ['--noEmit', '-p', 'tsconfig.json']],
  ['Types for the web', bin('tsc'), ['--noEmit', '-p', 'tsconfig.web.json']],
  ['Lint', bin('eslint'), ['.', '--max-warnings', '0', '--cache', '--cache-location', '.cache/eslint']],
  [
    'Format (mend it with npm run format)',
    bin('prettier'),
    ['--check', '.', '--cache', '--log-level', 'warn'],
  ],
  ['Unit tests', bin('jest'), ['--maxWorkers=60%']],
]);

if (everything) {
  say('Builds');
  const phones = ['export', '-p', 'android', '-p', 'ios', '--source-maps', '--output-dir', '.cache/phones'];
  await runAll([
    ['The web app', 'node', ['scripts/buildWeb.mjs']],
    ['The web app as Moravel’s guests get it', 'node', ['scripts/buildForGuests.mjs', 'Moravel']],
    ['The Android and iOS bundles', bin('expo'), phones, quietExpo],
    ['The native projects, with and without keys', 'node', ['--test', 'plugins/prebuild.test.mjs']],
  ]);
  await runAll([['What the bundles hold', 'node', ['--test', 'scripts/bundles.test.mjs']]]);
  say('Browser tests');
  run(bin('playwright'), ['test'], { env: { CHROMIUM: chromium } });
  say('All passed.');
}

// npm run check: what can be told without a browser. npm test: all of it.
import {
  bin,
  buildForGuests,
  buildWeb,
  installPackages,
  needChromium,
  quietExpo,
  run,
  runAll,
  say,
} from './tools.mjs';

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
  buildWeb();
  for (const brand of ['Moravel']) buildForGuests(brand);
  say('Browser tests');
  run(bin('playwright'), ['test'], { env: { CHROMIUM: chromium } });
  say('Bundling the Android app');
  run(bin('expo'), ['export', '-p', 'android', '--output-dir', '.cache/android'], {
    env: quietExpo,
    quiet: true,
  });
  say('All passed.');
}

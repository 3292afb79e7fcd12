// npm run check: what can be told without a browser. npm test: all of it.
import { testWorkers } from './machine.js';
import { runTasks } from './runTasks.mjs';
import { bin, forgetSettings, installPackages, needChromium } from './tools.mjs';

/** The brands that browser tests ask for with `guestsBuild`. */
const guestsBrands = ['Zef', 'Moravel'];

const onPhones = ['node', '--import', 'tsx', '--test', '--test-reporter=spec'];

/**
 * `takes` matches the number of Jest's workers; the others take one place each. With 8 places
 * `testWorkers` is 5, so both type checks and the linter run beside the unit tests, and the format
 * check waits.
 */
const checks = [
  { title: 'Unit tests', command: [bin('jest'), `--maxWorkers=${testWorkers}`], takes: testWorkers },
  { title: 'Types for phones', command: [bin('tsc'), '--noEmit', '-p', 'tsconfig.json'] },
  { title: 'Types for the web', command: [bin('tsc'), '--noEmit', '-p', 'tsconfig.web.json'] },
  {
    title: 'Lint',
    command: [bin('eslint'), '.', '--max-warnings', '0', '--cache', '--cache-location', '.cache/eslint'],
  },
  {
    title: 'Format (mend it with npm run format)',
    command: [bin('prettier'), '--check', '.', '--cache', '--log-level', 'warn'],
  },
];

function buildsAndBrowserTests() {
  const web = { title: 'The web app', command: ['node', 'scripts/buildWeb.mjs'], takes: 2 };
  // One after the other: the later ones find most modules in the bundler's cache.
  const forGuests = [];
  for (const brand of guestsBrands) {
    // `after` gets a copy of the list as it stands before this push: empty for Zef, Zef's build
    // for Moravel. The shared array itself would come to hold the task that waits for it, which
    // then could never begin.
    forGuests.push({
      title: `The web app as ${brand}’s guests get it`,
      command: ['node', 'scripts/buildForGuests.mjs', brand],
      takes: 2,
      after: [...forGuests],
    });
  }
  const phones = {
    title: 'The Android and iOS bundles',
    command: ['node', 'scripts/buildPhones.mjs'],
    takes: 2,
  };
  const phonesForDevelopers = {
    title: 'The same for developers',
    command: ['node', 'scripts/buildPhones.mjs', 'developers'],
    takes: 2,
    after: [phones],
  };
  // `runTasks` finds passed tasks by identity, so `after` has to hold the very objects of this
  // list. Among tasks that are ready, the earlier ones get places first.
  return [
    web,
    ...forGuests,
    {
      title: 'Browser tests',
      command: [bin('playwright'), 'test', '--reporter=list'],
      env: { CHROMIUM: needChromium() },
      takes: testWorkers,
      after: [web, ...forGuests],
      live: true,
    },
    phones,
    {
      title: 'The native projects, with and without keys',
      command: ['node', '--test', 'plugins/prebuild.test.mjs'],
    },
    {
      title: 'What the bundles hold',
      command: ['node', '--test', 'scripts/bundles.test.mjs'],
      after: [web, phones],
    },
    {
      title: 'From the home page to a paid order on both phones',
      command: [...onPhones, 'e2e/phones/release.test.ts'],
      after: [phones],
    },
    phonesForDevelopers,
    ...['android', 'ios'].map(kind => ({
      title: `Every page on ${kind}`,
      command: [...onPhones, 'e2e/phones/everyPage.test.ts'],
      env: { PHONE: kind },
      after: [phonesForDevelopers],
    })),
  ];
}

// Comes before the tasks because each of them inherits this process's environment.
forgetSettings();
// The commands above lie in `node_modules/.bin`, so the packages have to be there before the first
// one starts.
installPackages();
// With `--all` the whole list is made before any task begins, so a missing browser ends the
// command at once and not after the builds.
await runTasks(process.argv.includes('--all') ? [...checks, ...buildsAndBrowserTests()] : checks);

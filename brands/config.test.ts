/*
 * Checks how settings, themes and texts come together for each brand. `config` and `ThemeManager`
 * are shared by all the tests and keep what the last one laid over them, so a test that reads them
 * first sets up its own build. Most do so through `startupOverrides`; the first takes the two
 * steps of `assembleConfig` and `applyBuildConfig` itself to see the state between them.
 */
import { readdirSync } from 'node:fs';
import { startupOverrides, thisBuild } from '@/app/start/startupOverrides';
import { applyBuildConfig, assembleConfig, config } from '@/core/config/config';
import { ThemeManager } from '@/theme/ThemeManager';
import appConfig from '../app.config';
import { baseConfig } from './base/config';
import { brandBuilds } from './build/brandBuilds';
import { buildConfig } from './build/config';
import { defaultTexts } from './build/texts';
import { uiConfigs } from './uiConfigs';

const environment = { SERVER_URL: 'https://server.test/user', TAVLERO_DOMAIN_REFERENCE: 'demo' };

it('lays the layers of a build over each other, in one record', () => {
  // Kept to prove below that the build changes this same object: modules that imported `config`
  // earlier must see the new values.
  const held = config;
  const early = { appTheme: 'Moravel', fetchTimeout: 1, netsPayEnabled: false };
  // The override wins over the base, and its `appTheme` also picks the entry of `uiConfigs`, hence
  // Moravel's start page.
  assembleConfig({ base: baseConfig(environment), override: early, uiConfigs });
  expect(config).toMatchObject({ ...early, tavleroApplicationId: 'feldraven', updateDataInterval: 600000 });
  expect(config.UI_CONFIG.StartPage.id).toBe('MoravelStartPage');

  // The build's layer carries the base's `fetchTimeout`, so 1 goes back to 25000. `netsPayEnabled`
  // isn't in that layer, so the early false outlives the base's true.
  applyBuildConfig(buildConfig(environment, thisBuild()));
  expect(config).toBe(held);
  expect(config.UI_CONFIG.StartPage.id).toBe('ZefStartPage');
  expect(config).toMatchObject({
    appTheme: 'Zef',
    fetchTimeout: 25000,
    tavleroApplicationId: 'zef',
    appVersion: 3.99,
  });
  // What the build leaves out stays as it was.
  expect(config).toMatchObject({ netsPayEnabled: false, app: { id: 'demo', version: 3.97 } });
});

// Moravel and Generic name no `applicationId`, so they show the base's 'feldraven'.
it.each([
  ['Zef', 'zef', 'ZefStartPage', '#00ECD8'],
  ['Moravel', 'feldraven', 'MoravelStartPage', '#a8da3c'],
  ['Tavlero', 'tavlero', 'StartPage', '#f60087'],
  ['Generic', 'feldraven', 'EventsPage', '#f60087'],
] as const)('a build of %s has its id, its start page and its colours', (brand, id, startPage, accent) => {
  startupOverrides(environment, { ...brandBuilds[brand], texts: {} });
  expect(config).toMatchObject({ appTheme: brand, tavleroApplicationId: id });
  expect(config.UI_CONFIG.StartPage.id).toBe(startPage);
  expect(ThemeManager.getThemeSection().COLOR_ACCENT).toBe(accent);
  // Every record passes `messengerIcon` to `extendTheme`; a new brand that forgets it fails here.
  expect(ThemeManager.getThemeSection('MainPage').ICON_EVENT_FACEBOOKMESSENGER_NAME).toBeTruthy();
});

it("opens a brand's own pages, and the platform's where the brand names none", () => {
  const addresses = { aboutTavleroUrl: 'https://brand.test/terms' };
  // `addresses` replaces the brand's whole set, so the membership page comes from the base, with
  // '/user' cut from the server's address.
  startupOverrides(environment, { ...thisBuild(), addresses });
  expect(config).toMatchObject({ ...addresses, membershipInfoUrl: 'https://server.test/tasot' });
});

it('knows each record that BRAND can name by the name of its file', () => {
  const files = Object.values(brandBuilds).map(({ brand }) => `${brand}.ts`);
  // Both lists are sorted, as neither the folder's order nor the record's matters. Any other file
  // in `records/` makes this fail.
  expect(readdirSync(`${__dirname}/build/records`).sort()).toEqual(files.sort());
});

it('fills the gaps of Generic from Tavlero, and keeps what it has', () => {
  startupOverrides(environment, { ...brandBuilds.Generic, texts: {} });
  expect(config.UI_CONFIG.EventsPage.MainPageKey).toBe('MainPage');
  // The two brands are merged down to a single link: `toPage` comes from Tavlero, `visible` from
  // Generic.
  expect(config.UI_CONFIG.Drawer.LINKS.couponsPage).toMatchObject({ toPage: 'CouponsPage', visible: false });
  expect(config.UI_CONFIG.UserProfilePage).toEqual(uiConfigs.Generic?.UserProfilePage);
  for (const [name, section] of Object.entries(brandBuilds.Tavlero.theme)) {
    const own = brandBuilds.Generic.theme[name];
    // A section can also be a string, which has no keys to compare. Where Generic lacks the
    // section, `own` is undefined and spreads to nothing.
    if (typeof section === 'object' && typeof own !== 'string')
      expect(ThemeManager.mergeSection(name)).toMatchObject({ ...section, ...own });
  }
});

it('charges cards only when told so, and marks builds for end-to-end tests', () => {
  const { nets } = baseConfig(environment).paymentMethods;
  expect(nets.isTestMode).toBe(true);
  const live = baseConfig({ ...environment, NETS_IS_TEST_MODE: 'false', E2E: '1' });
  expect(live.paymentMethods.nets.isTestMode).toBe(false);
  // Only the exact lower-case text turns test mode off.
  expect(baseConfig({ NETS_IS_TEST_MODE: 'False' }).paymentMethods.nets.isTestMode).toBe(true);
  expect(live.app.id).toBe('e2e-demo');
});

// `toEqual` compares the order too, so both lists must change together.
it('speaks the same languages in the script and in the native projects', () =>
  expect(appConfig.ios?.infoPlist?.CFBundleLocalizations).toEqual(Object.keys(defaultTexts)));

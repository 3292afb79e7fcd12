import { applyBuildConfig, assembleConfig, config } from '@/core/config/config';
import { baseConfig } from './base/config';
import { buildConfig } from './build/config';
import { defaultTexts } from './build/texts';
import { uiConfigs } from './uiConfigs';

const environment = { SERVER_URL: 'https://server.test/user', TAVLERO_DOMAIN_REFERENCE: 'demo' };

it('lays the layers of a build over each other, in one record', () => {
  const held = config;
  const early = { appTheme: 'Moravel', fetchTimeout: 1, netsPayEnabled: false };
  assembleConfig({ base: baseConfig(environment), override: early, uiConfigs });
  expect(config).toMatchObject({ ...early, tavleroApplicationId: 'feldraven', updateDataInterval: 600000 });
  expect(config.UI_CONFIG.StartPage.id).toBe('MoravelStartPage');

  applyBuildConfig(buildConfig(environment));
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

it('has its words in every language that it offers', () => {
  expect(Object.keys(defaultTexts)).toEqual(expect.arrayContaining(buildConfig(environment).languagesStack!));
});

it('charges cards only when told so, and marks builds for end-to-end tests', () => {
  const { nets } = baseConfig(environment).paymentMethods;
  expect(nets.isTestMode).toBe(true);
  const live = baseConfig({ ...environment, NETS_IS_TEST_MODE: 'false', E2E: '1' });
  expect(live.paymentMethods.nets.isTestMode).toBe(false);
  expect(baseConfig({ NETS_IS_TEST_MODE: 'False' }).paymentMethods.nets.isTestMode).toBe(true);
  expect(live.app.id).toBe('e2e-demo');
});

import { _navPages } from '@/core/navigation/_navPages';
import { testRoute } from '@/core/navigation/testRoute';
import { findScreen, pageRegistry } from './pageRegistry';

it('has a screen for every page but the one whose screen the feature decides', () => {
  const without = Object.values(_navPages).filter(({ title }) => !findScreen(testRoute(title)));
  expect(without).toEqual([_navPages.FeaturePage]);
});

it.each([
  ['core/restaurants', pageRegistry.Products],
  ['core/merchandise', pageRegistry.Products],
  ['core/eventinfo', pageRegistry.EventInfoPage],
  ['core/webview', pageRegistry.EventInfoPage],
  ['core/products', undefined],
  ['constructor', undefined],
])('shows the feature %s on its screen', (featureType, screen) => {
  expect(findScreen(testRoute('FeaturePage', { featureType }))).toBe(screen);
  expect(findScreen(testRoute('MainPage', { featureType }))).toBe(pageRegistry.MainPage);
});

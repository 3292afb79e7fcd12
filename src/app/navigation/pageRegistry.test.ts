import { _navPages } from '@/core/navigation/_navPages';
import { findScreen, pageRegistry } from './pageRegistry';

it('has a screen for every page but the one whose screen the feature decides', () => {
  const without = Object.values(_navPages).filter(route => !findScreen(route));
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
  expect(findScreen({ ..._navPages.FeaturePage, featureType })).toBe(screen);
  expect(findScreen({ ..._navPages.MainPage, featureType })).toBe(pageRegistry.MainPage);
});

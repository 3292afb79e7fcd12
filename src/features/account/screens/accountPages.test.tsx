import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { otherBuild } from '@/app/developers/otherBuild';
import { PageStack } from '@/app/navigation/PageStack';
import { useStoreNavigation } from '@/app/shell/useStoreNavigation';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { ScreenContext, type Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { setLanguage, texts } from '@/core/texts/texts';
import { uiConfigs } from '@brands/uiConfigs';
import { isFormValid, saveBodyOf } from '../rules/profileForm';
import { setUserProfileData } from '../state/profileActions';
import { getUserProfileData, refreshDiscountAccount } from '../state/userActions';
import { SettingsPage } from './SettingsPage';
import { UserProfilePage } from './UserProfilePage';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/app/navigation/PageCards/PageCards', () => require('@/app/navigation/PageCards/PageCards.web'));

const short = { firstName: 'Aino', lastName: 'A', email: 'a@b.fi', phone: '1', postalCode: '2' };
const withCity = { ...short, city: 'Oulu' };
const full = { ...withCity, streetAddress: 'Tie 1', birthYear: 1990, birthDayOfMonth: 2, birthMonth: 3 };
const profile = { ...full, id: 'u1', language: 'fi', emailVerifiedByUser: true };
const answer = (body: unknown) =>
  (global.fetch = (async () => ({ status: 200, json: async () => body })) as never);

beforeEach(() => startupOverrides({ SERVER_URL: 'https://server.test/user' }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  setLanguage('fi');
});

it.each([
  ['Zef', 'android', full],
  ['Zef', 'ios', withCity],
  ['Generic', 'android', short],
  ['Tavlero', 'ios', short],
  ['Moravel', 'android', short],
] as const)(
  'the form of %s on %s needs just these fields, and sends only its own',
  (brand, system, needed) => {
    jest.replaceProperty(Platform, 'OS', system);
    const INPUTS_CONFIG = uiConfigs[brand]!.UserProfilePage!.INPUTS_CONFIG!;
    config.UI_CONFIG = { ...config.UI_CONFIG, UserProfilePage: { INPUTS_CONFIG } };
    expect(isFormValid(needed)).toBe(true);
    for (const field of Object.keys(needed))
      for (const empty of ['', 0, null]) expect(isFormValid({ ...needed, [field]: empty })).toBe(false);
    expect(saveBodyOf(profile)).toEqual({ id: '', type: null, ...(brand === 'Zef' ? full : short) });
  },
);

it.each([
  ['waits for the answer', false],
  ['has left the settings by then', true],
])('makes the open pages anew in the chosen language, when the guest %s', async (_, leaves) => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' }, otherBuild('Zef', ['fi', 'en']));
  const store = createAppStore();
  store.dispatch(setUserProfileData(profile));
  let pages: Navigator;
  function Pages() {
    const [navigator, setNavigator] = useState<Navigator | null>(null);
    useStoreNavigation(navigator);
    pages = navigator!;
    return (
      <PageStack
        firstRoute={routeTo('UserProfilePage')}
        onNavigator={setNavigator}
        renderPage={(route, navigator) => {
          const page = { navigator, openDrawer: jest.fn(), closeDrawer: jest.fn() };
          return (
            <ScreenContext value={{ ...page, route }}>
              {route.title === 'UserProfilePage' ? (
                <UserProfilePage {...page} route={route} />
              ) : (
                <SettingsPage />
              )}
            </ScreenContext>
          );
        }}
      />
    );
  }
  render(
    <Provider store={store}>
      <Pages />
    </Provider>,
  );
  fireEvent.changeText(screen.getByPlaceholderText('Kaupunki'), 'Turku');
  act(() => pages.push(routeTo('SettingsPage')));
  answer({ ...profile, language: 'en' });
  fireEvent.press(screen.getByText('Suomi'));
  fireEvent.press(screen.getByText('English'));
  if (!leaves) await screen.findByText('Language');
  act(() => pages.pop());
  await screen.findByPlaceholderText(texts.city);
  expect(texts.city).not.toBe('Kaupunki');
  expect(screen.getByPlaceholderText(texts.city).props.value).toBe('Turku');
});

it('ends a refresh of the discount account without its page', async () => {
  const store = createAppStore();
  answer(profile);
  store.dispatch(refreshDiscountAccount(true));
  await store.dispatch(getUserProfileData());
  expect(store.getState().userReducer.get('isRefresh')).toBe(false);
});

import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { setUserProfileData } from '@/features/account/state/profileActions';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import { ThemeManager } from '@/theme/ThemeManager';
import { Text } from '@/ui/Text';
import { mainStyles } from './mainStyles';
import { useLiveTheme } from './useLiveTheme';

const THEME = '/user/anna/theme';

function Page() {
  return <Text key={useLiveTheme()}>{mainStyles.stylizeConst<string>('COLOR_APP_BACKGROUND')}</Text>;
}

function open(designMode: boolean) {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  ThemeManager.designMode = designMode;
  const store = createAppStore();
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  act(() => void store.dispatch(setUserProfileData({ id: 'anna', emailVerifiedByUser: true })));
}

it('hands the theme to its editor in design mode, and shows what the editor makes of it', async () => {
  open(false);
  expect(await realtimeDatabase.read(THEME)).toBeNull();

  open(true);
  await waitFor(async () => expect(await realtimeDatabase.read(`${THEME}/_version`)).toBe('initial'));
  const main = (await realtimeDatabase.read(`${THEME}/MAIN`)) as object;
  await act(async () => {
    await realtimeDatabase.write(`${THEME}/MAIN`, { ...main, COLOR_APP_BACKGROUND: 'tomato' });
    await realtimeDatabase.write(`${THEME}/_version`, 'second');
  });
  expect(await screen.findByText('tomato')).toBeOnTheScreen();
});

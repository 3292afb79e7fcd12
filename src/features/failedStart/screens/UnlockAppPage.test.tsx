import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { getHeaders, getRequestActionHeaders } from '@/core/requests/getHeaders';
import { setUnLockAppStatus } from '@/core/session/errorReducer';
import { texts } from '@/core/texts/texts';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { UnlockAppPage } from './UnlockAppPage';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

it('sends the typed key with every request, keeps it and starts the app again', () => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  fakeStorage.reset();
  const store = createAppStore();
  store.dispatch(setUnLockAppStatus(true));
  const resetTo = jest.fn();
  const props = { navigator: { resetTo } } as unknown as ScreenProps;
  render(<UnlockAppPage {...props} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  fireEvent.changeText(screen.getByPlaceholderText(texts.unlockAppPagePlaceHolder), 'Avain\n 7€');
  expect(screen.getByDisplayValue('Avain 7')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: texts.unlockAppPageButton }));

  const state = store.getState();
  const sent = [getHeaders(state), getRequestActionHeaders(state)].map(
    set => set['Tavlero-Private-Access-Key'],
  );
  expect(sent).toEqual(['Avain 7', 'Avain 7']);
  expect(fakeStorage.values().appUnlockKey).toBe('Avain 7');
  expect(state.errorReducer.get('appUnlockRequired')).toBe(false);
  expect(resetTo).toHaveBeenCalledWith(expect.objectContaining({ title: 'LoadingPage' }));
});

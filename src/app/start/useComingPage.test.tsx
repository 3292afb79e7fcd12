import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { Text } from '@/ui/Text';
import { PageStack } from '../navigation/PageStack';
import { useComingPage } from './useComingPage';

jest.mock('../navigation/PageCards/PageCards', () =>
  jest.requireActual('../navigation/PageCards/PageCards.web'),
);

it('draws the coming page ahead from the newest state, and begins its effects when it opens', async () => {
  const store = legacy_createStore((count: number = 0, { type }) => count + Number(type === 'COUNT'));
  const home = routeTo('ZefStartPage');
  const [made, begun] = [jest.fn(store.getState), jest.fn()];
  let open = () => {};

  function Launch(page: ScreenProps) {
    const drawAhead = useComingPage(page);
    useEffect(() => drawAhead(home), [drawAhead]);
    open = () => page.navigator.resetTo(home);
    return null;
  }
  function Home() {
    const [first] = useState(made);
    useEffect(() => void begun(), []);
    return <Text>{`Count ${first}`}</Text>;
  }
  render(
    <Provider store={store}>
      <PageStack
        firstRoute={routeTo('LoadingPage')}
        renderPage={(route, navigator) =>
          route === home ? (
            <Home />
          ) : (
            <Launch {...{ route, navigator }} openDrawer={jest.fn()} closeDrawer={jest.fn()} />
          )
        }
      />
    </Provider>,
  );
  await act(async () => void store.dispatch({ type: 'COUNT' }));
  expect(made).toHaveLastReturnedWith(1);
  expect(begun).not.toHaveBeenCalled();

  made.mockClear();
  await act(async () => open());
  expect(screen.getByText('Count 1')).toBeOnTheScreen();
  expect(made).not.toHaveBeenCalled();
  expect(begun).toHaveBeenCalledTimes(1);
});

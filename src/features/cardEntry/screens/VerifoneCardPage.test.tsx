import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { texts } from '@/core/texts/texts';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import { fillScript, prepareVerifoneWebViewParams } from '../rules/terminalForm';
import { VerifoneCardPage } from './VerifoneCardPage';

const mockInject = jest.fn();
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  return {
    WebView({ ref, ...props }: { ref: unknown }) {
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
      return createElement('View', { ...props, testID: 'web' });
    },
  };
});

const site = 'https://terminal.test';
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const load = (url: string) =>
  fireEvent(screen.getByTestId('web', { includeHiddenElements: true }), 'load', { nativeEvent: { url } });

it("gives the card once, to the form's own site, and closes only after that site's receipt", async () => {
  startupOverrides({ SERVER_URL: 'http://localhost/user' });
  jest.useFakeTimers();
  let cards = [{ id: '1', methodCode: 'nets-visa' }];
  global.fetch = jest.fn(async url => {
    const form = { actionUrl: `${site}/payment`, method: 'POST', parameters: {} };
    return new Response(JSON.stringify(String(url).includes('addcc') ? form : cards));
  });
  const store = createAppStore();
  const route = routeTo('VerifoneCardPage');
  const moves: Partial<Navigator> = { popN: jest.fn(), getCurrentRoutes: () => [route] };
  render(
    <Provider store={store}>
      <VerifoneCardPage
        route={route}
        navigator={moves as Navigator}
        openDrawer={jest.fn()}
        closeDrawer={jest.fn()}
      />
    </Provider>,
  );
  fireEvent.changeText(screen.getByLabelText(texts.cardNumberLabel), '4242424242424242');
  fireEvent.changeText(screen.getByLabelText(texts.cardExpiryLabel), '1239');
  fireEvent.changeText(screen.getByLabelText(texts.cardCvcLabel), '123');
  fireEvent.press(screen.getByRole('button', { name: texts.saveButton }));
  await pass(100);

  load('https://evil.test/payment');
  load('https://evil.test/receipt');
  act(() => void store.dispatch(getCreditCards()));
  await pass(2000);
  expect(mockInject).not.toHaveBeenCalled();
  expect(moves.popN).not.toHaveBeenCalled();

  load(`${site}/payment`);
  load(`${site}/payment`);
  expect(mockInject.mock.calls).toEqual([[expect.stringContaining('4242424242424242')]]);

  cards = [...cards, { id: '2', methodCode: 'verifone-visa' }];
  load(`${site}/receipt`);
  await pass(1500);
  expect(moves.popN).toHaveBeenCalledWith(2);
});

it('has a script that touches no page of another site', () => {
  const querySelector = jest.fn();
  const script = fillScript(site, { number: '4242', expMonth: '12', expYear: '39', cvc: '123' });
  new Function('location', 'document', script)({ origin: 'https://evil.test' }, { querySelector });
  expect(querySelector).not.toHaveBeenCalled();
});

it.each([
  [`${site}/payment`, { body: 'a=1&b=2&s-t-1-40_submit' }],
  ['http://terminal.test/payment', undefined],
  ['http://localhost.evil.test/payment', undefined],
])('asks for the form at %s with %j', (actionUrl, sent) => {
  const form = prepareVerifoneWebViewParams({ actionUrl, method: 'POST', parameters: { a: 1, b: 2 } });
  expect(form?.source).toEqual(sent && { uri: actionUrl, method: 'POST', ...sent });
});

/*
 * Takes the promo code row through three answers in turn, with `fetch`, storage and the alert
 * faked: no connection, a 404 and an empty record. The alert's title tells how each was
 * understood, and the field tells whether the code was kept.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { texts } from '@/core/texts/texts';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { PromoCodeRow } from './PromoCodeRow';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

/**
 * `waitFor` tries again as long as its callback throws, so this makes it wait until an alert is
 * up.
 */
const fail = () => {
  throw new Error('Nothing is told');
};
const refusal = async () => new Response('{}');
const notFound = async () => new Response('{}', { status: 404 });

it('calls no code wrong that the server has not seen, and keeps it in its field', async () => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  render(
    <Provider store={createAppStore()}>
      <PromoCodeRow />
    </Provider>,
  );
  fireEvent.press(screen.getByText(`${texts.insertPromoCode}?`));
  fireEvent.changeText(screen.getByDisplayValue(''), 'VIITONEN');

  const submit = async (answer: typeof fetch) => {
    global.fetch = answer;
    fireEvent.press(screen.getByText(texts.submitPromoCode));
    const { title, buttons, answer: choose } = await waitFor(() => fakeAlert.shown ?? fail());
    // Pressing the button of a refusal changes the row's state, hence `act`.
    act(() => choose(buttons.at(-1)));
    return title;
  };
  const noSignal = () => Promise.reject(new TypeError('Network request failed'));
  expect(await submit(noSignal)).toBe(texts.networkErrorTitle);
  // `getByDisplayValue` throws when it finds nothing, so this line is a check in itself: the
  // window is still open with the code in it.
  screen.getByDisplayValue('VIITONEN');
  expect(await submit(notFound)).toBe(texts.promoCodeAddErrorTitle);
  // The 404 was told as a refusal, whose button closed the window and emptied the field, so the
  // code is typed anew.
  fireEvent.press(screen.getByText(`${texts.insertPromoCode}?`));
  fireEvent.changeText(screen.getByDisplayValue(''), 'VIITONEN');
  expect(await submit(refusal)).toBe(texts.promoCodeAddErrorTitle);
  expect(screen.queryByDisplayValue('VIITONEN')).toBeNull();
});

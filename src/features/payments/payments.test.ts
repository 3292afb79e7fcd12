import { createAppStore } from '@/app/store/createAppStore';
import { loadStartData, startTestApp, until } from '@/app/testApp';
import { manageTokens } from '@/core/session/appActions';
import { isLoading, isSuccess } from '@/core/state/outcomes/requestStatus';
import { selectCreditCards, selectSelectedCreditCard } from '@/features/cart/state/cartSelectors';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { exchange } from '../../../demo/testClient';
import { getCreditCards, removeCreditCard } from './state/creditCardActions';
import { selectRemoveCardStatus } from './state/creditCardSelectors';
import * as actions from './state/paymentMethodActions';
import * as selectors from './state/paymentMethodSelectors';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

it('selects a card that was just registered, and forgets it when it is removed', async () => {
  const { world, close } = await startTestApp({ signedIn: true });
  const store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await loadStartData(store);
  const selected = () => selectors.selectSelectedPaymentMethod(store.getState());
  const before = selected();

  const opened = await new Promise<actions.Transaction>((onSuccess, onFailure) =>
    store.dispatch(actions.addCardPaymentMethod({ onSuccess, onFailure })),
  );
  const card = { methodCode: 'nets-visa', last4: '1111', expiryMonth: 1, expiryYear: 2040 };
  await exchange('POST', opened.redirectSuccess, {}, JSON.stringify(card));
  store.dispatch(actions.completeAddTransaction());
  await until(store, state => !selectors.getTransactionId(state));
  const registered = selected()!;
  expect(registered).toMatchObject({ title: 'Visa •••• 1111' });
  expect(selectSelectedCreditCard(store.getState())).toEqual(registered);
  expect(JSON.parse(fakeStorage.values().PAYMENT_METHOD!)).toEqual(registered);

  await new Promise((onSuccess, onFailure) =>
    store.dispatch(actions.deletePaymentMethod(registered.id, { onSuccess, onFailure })),
  );
  expect(selected()).toEqual(before);
  expect(JSON.parse(fakeStorage.values().PAYMENT_METHOD!)).toEqual(before);
  expect(await world.violations()).toEqual([]);
  await close();
});

it('takes a card for removed that the server no longer has, though the answer was lost', async () => {
  const { world, close } = await startTestApp({ signedIn: true });
  const store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  const { paymentMethods } = await loadStartData(store);
  store.dispatch(getCreditCards(paymentMethods));
  await world.control('POST', '/next', { method: 'DELETE', path: '/paymentmethods/{id}', drop: 'after' });
  store.dispatch(removeCreditCard('kortti-visa'));
  await until(store, state => !isLoading(selectRemoveCardStatus(state)));
  expect(isSuccess(selectRemoveCardStatus(store.getState()))).toBe(true);
  expect(selectCreditCards(store.getState()).map(({ id }) => id)).not.toContain('kortti-visa');
  await close();
});

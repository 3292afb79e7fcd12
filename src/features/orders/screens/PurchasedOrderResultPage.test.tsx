import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { SubmitOrderReply } from '@/api/records';
import { begin, testStore } from '@/core/state/testStore';
import { loadTestTheme } from '@/theme/testTheme';
import { orderReducer } from '../state/orderReducer';
import { PurchasedOrderResultPage } from './PurchasedOrderResultPage';

it('keeps the message that it opened with when the next order is sent', () => {
  loadTestTheme();
  const purchaseResult = { title: 'Kiitos ostoksesta!', description: 'Lahjakortti on sähköpostissasi.' };
  const initial = () => orderReducer.initial().set('purchaseResult', purchaseResult as SubmitOrderReply);
  const store = testStore({ orderReducer: { ...orderReducer, initial } });
  render(
    <Provider store={store}>
      <PurchasedOrderResultPage />
    </Provider>,
  );
  act(() => void store.dispatch(begin({ type: 'SUBMIT_ORDER' })));

  expect(screen.getByText(purchaseResult.title)).toBeTruthy();
  expect(screen.getByText(purchaseResult.description)).toBeTruthy();
});

import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { texts } from '@/core/texts/texts';
import { shownToasts } from '@/platform/toast/toast.fake';
import { setProductWithOptions } from '../state/cartActions';
import type { CartProduct } from '../state/CartFields';
import { ProductOptionsModal } from './ProductOptionsModal';

jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

it('offers what can be read, and goes on after a product of which nothing can', () => {
  jest.spyOn(console, 'error').mockImplementation();
  startupOverrides({});
  const store = createAppStore();
  render(
    <Provider store={store}>
      <ProductOptionsModal />
    </Provider>,
  );
  const buy = (optionValues: unknown) => {
    const product = { id: 'makkara', name: 'Makkara', price: 5, options: { name: 'Lisuke', optionValues } };
    act(() => void store.dispatch(setProductWithOptions(product as CartProduct)));
  };

  buy('Sinappi');
  expect(shownToasts.splice(0)).toMatchObject([{ text: texts.genericAppError }]);
  buy([null, 'Sinappi']);
  expect(screen.getByText('Sinappi')).toBeOnTheScreen();
});

import { useCallback, useMemo, type ComponentType } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { getSelectedCart } from '@/features/payments/state/newerCartSelectors';
import { validateSelectedCart } from '@/features/payments/state/validateSelectedCart';
import { ShoppingCartPaymentMethod } from '../rules/viewModels';
import { selectPaymentMethod } from '../state/shoppingCartRoutines';

export type CartPaymentProps = {
  selectedCartPaymentMethods: ReturnType<typeof ShoppingCartPaymentMethod>[];
  refreshSelectedCart(): void;
};

/** Gives a screen the ways to pay that the selected cart offers. */
export function selectPaymentMethodHOC<Props extends object>(
  Screen: ComponentType<Props & CartPaymentProps>,
) {
  return function WithCartPaymentMethods(props: Props) {
    const dispatch = useAppDispatch();
    const offered = useAppSelector(state => getSelectedCart(state)?.paymentMethods);
    const methods = useMemo(
      () =>
        (offered ?? []).map(method =>
          ShoppingCartPaymentMethod(method, paymentMethod =>
            dispatch(selectPaymentMethod.action({ paymentMethod })),
          ),
        ),
      [offered, dispatch],
    );
    const refresh = useCallback(() => void dispatch(validateSelectedCart.action()), [dispatch]);
    return <Screen {...props} selectedCartPaymentMethods={methods} refreshSelectedCart={refresh} />;
  };
}

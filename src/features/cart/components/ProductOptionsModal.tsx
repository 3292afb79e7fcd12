import { useState } from 'react';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { SelectModal } from '@/ui/select/SelectModal';
import { optionValuesOf } from '../rules/optionValuesOf';
import { addToCart, setProductWithOptions, updateCartProduct } from '../state/cartActions';
import type { CartLine, CartProduct } from '../state/CartFields';
import { selectCartLines, selectProductWithOptions } from '../state/cartSelectors';

/** Asks for the options of a product that is on its way into the cart, or anew for those of a line. */
export function ProductOptionsModal() {
  const product = useAppSelector(selectProductWithOptions);
  const dispatch = useAppDispatch();
  const giveUp = () => {
    dispatch(setProductWithOptions(null));
    toast.show(texts.genericAppError);
  };
  return (
    product && (
      <ErrorBoundary place="ProductOptionsModal" onError={giveUp}>
        <OptionsChoice key={product.id} product={product} />
      </ErrorBoundary>
    )
  );
}

function OptionsChoice({ product }: { product: CartProduct & Partial<CartLine> }) {
  const { getState, dispatch } = useAppStore();
  const { options, subId, shop, count } = product;
  const [selectedOptions, setSelectedOptions] = useState(() => [product.selectedOption ?? []].flat());
  const close = () => dispatch(setProductWithOptions(null));

  const toggle = (value: string) => {
    setSelectedOptions(ticked =>
      ticked.includes(value) ? ticked.filter(other => other !== value) : [...ticked, value],
    );
  };

  const choose = (selectedOption: string[]) => {
    // A second press can come before the window has gone.
    if (!selectProductWithOptions(getState())) return;
    const chosen = { ...product, selectedOption };
    if (subId) {
      const index = selectCartLines(getState()).findIndex(line => line.subId === subId);
      dispatch(updateCartProduct(chosen, index));
    } else {
      // One more of a line names no shop: the cart may have moved to another pickup point since.
      dispatch(addToCart(chosen, count ? undefined : shop));
    }
  };

  return (
    <SelectModal
      visible
      modalTitle={options?.linkName ?? ''}
      values={optionValuesOf(product)}
      isMultiSelect={options?.multiSelect}
      multiSelectOptions={selectedOptions}
      onSelectItem={options?.multiSelect ? undefined : value => choose([String(value)])}
      onSelectMultiItem={toggle}
      submitMultiSelect={() => choose(selectedOptions)}
      onCloseIconPress={close}
      onRequestClose={close}
    />
  );
}

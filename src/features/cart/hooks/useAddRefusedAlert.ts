import { useAppDispatch } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { unsetAddProductError } from '../state/cartActions';
import { selectAddRefused } from '../state/cartSelectors';

/** Tells the guest that the cart belongs to another shop. Of several open pages the first to hear it does. */
export function useAddRefusedAlert() {
  const dispatch = useAppDispatch();
  useStoreChange(selectAddRefused, refused => {
    if (!refused) return;
    showAlert(texts.cartAddDeniedTitle, texts.cartAddDeniedText);
    dispatch(unsetAddProductError());
  });
}

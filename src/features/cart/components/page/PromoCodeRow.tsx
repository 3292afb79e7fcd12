/*
 * Lets the guest enter a promo code, have it checked and take it off again. The store holds the
 * code, its discount and the loading flag, while the typed text and the window's visibility live
 * here. `check` sends the code and tells of failures; success is left to the store listener, which
 * closes the window. Closing it by hand keeps the typed text, while a confirmed refusal or a
 * removal empties it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { priceText } from '@/core/helpers/money';
import { watchSession } from '@/core/session/sessionNumber';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { showAlert } from '@/platform/alert/alert';
import { PromoCodeModal } from '@/ui/modals/PromoCodeModal';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { Text } from '@/ui/Text';
import { getPromoCode, removePromoCode } from '../../state/cartActions';
import {
  selectCartPrice,
  selectPromoCode,
  selectPromoCodeDiscount,
  selectPromoCodeLoading,
} from '../../state/cartSelectors';
import { stylize } from '../shoppingCartStyles';
import { CartLink } from './CartLink';

export function PromoCodeRow() {
  const { dispatch, getState } = useAppStore();
  const discount = useAppSelector(state => selectCartPrice(state).promoDiscount);
  const isApplied = useAppSelector(state => !!selectPromoCodeDiscount(state)?.code);
  const loading = useAppSelector(selectPromoCodeLoading);
  // Read from the store once, at the first draw. After that the text changes through the field,
  // the listener and the two places that clear it, so a store change without a code doesn't
  // overwrite what is being typed.
  const [typed, setTyped] = useState(() => selectPromoCode(getState()) ?? '');
  const [modalVisible, setModalVisible] = useState(false);

  const closeAndClear = () => {
    setModalVisible(false);
    setTyped('');
  };

  const check = async () => {
    // Asks the store at the moment of the press, since `loading` is only as new as the last draw.
    if (selectPromoCodeLoading(getState())) return;
    // Kept for comparing after the wait. No source becomes null both here and there, so none
    // before and none after count as the same.
    const sourceId = getProductsSourceEntity(getState())?.id ?? null;
    const guestIsHere = watchSession(getState);
    await dispatch(getPromoCode(typed, sourceId));
    // An answer that comes after the session or the source has changed is passed over in silence:
    // asked under source '1' and answered under '2', it raises no alert.
    if (!guestIsHere() || (getProductsSourceEntity(getState())?.id ?? null) !== sourceId) return;
    // Told here and not at the store's change: a cart copy can bring a refusal too, and two carts can be open.
    const answer = selectPromoCodeDiscount(getState());
    // No record means that the code was not judged, so the guest is told of the network and the
    // text stays. A record with `error` is a refusal, and one without it needs no word here.
    if (!answer) showAlert(texts.networkErrorTitle, texts.networkErrorText);
    if (!answer?.error) return;
    showAlert(texts.promoCodeAddErrorTitle, texts.promoCodeAddErrorText, [
      { text: texts.okText, onPress: closeAndClear },
    ]);
  };

  // Runs when the discount record changes, whichever action brought it, and puts the stored code
  // in the field. A record without a code leaves both the window and the typed text alone.
  useStoreChange(selectPromoCodeDiscount, now => {
    if (!now?.code) return;
    setModalVisible(false);
    setTyped(selectPromoCode(getState()) ?? '');
  });

  const remove = () => {
    // The code is read when the guest confirms, so it is the one in the store then and not the one
    // from when the question was asked.
    dispatch(removePromoCode(selectPromoCode(getState())));
    setTyped('');
  };
  const askToRemove = () =>
    confirmOnce(texts.removePromoCodeTitle, texts.removePromoCodeText, remove, { cancelable: true });

  return (
    <View style={stylize('cartDeliveryTypeRow')}>
      {isApplied ? (
        <>
          <View style={stylize('promoCodeLabel')}>
            <Text style={stylize('cartBottomBlockLabel')}>{texts.promoCodeDiscount}</Text>
            <CartLink text={`(${texts.removePromoCodeLink})`} onPress={askToRemove} />
          </View>
          <Text style={stylize('cartBottomBlockLabel')}>{priceText(discount)}</Text>
        </>
      ) : (
        <CartLink text={`${texts.insertPromoCode}?`} onPress={() => setModalVisible(true)} />
      )}
      <PromoCodeModal
        promoCodeModalVisible={modalVisible}
        promoCode={typed}
        onChangePromoCode={setTyped}
        getPromoCode={() => void check()}
        promoCodeLoading={loading}
        modalTitle={texts.insertPromoCode}
        modalText={texts.insertPromoCodeDescription}
        buttonText={texts.submitPromoCode}
        onRequestClose={() => setModalVisible(false)}
      />
    </View>
  );
}

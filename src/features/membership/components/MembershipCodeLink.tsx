import { useState } from 'react';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { PromoCodeModal } from '@/ui/modals/PromoCodeModal';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { sendPromoCode } from '../state/membershipActions';
import { selectPromoCodeStatus } from '../state/membershipSelectors';
import { stylize } from './membershipBuyingStyles';

/** The link for a membership code, with the window that takes it. */
export function MembershipCodeLink() {
  const { getState, dispatch } = useAppStore();
  const [modalVisible, setModalVisible] = useState(false);
  const [promoCode, setPromoCode] = useState('');
  const isSending = isLoading(useAppSelector(selectPromoCodeStatus));

  const close = () => {
    setModalVisible(false);
    setPromoCode('');
  };
  const send = () => {
    if (promoCode && !isLoading(selectPromoCodeStatus(getState())))
      dispatch(sendPromoCode(promoCode.trim(), close));
  };
  useRequestOutcome(selectPromoCodeStatus, { onSuccess: close });

  return (
    <>
      <Touchable onPress={() => setModalVisible(true)}>
        <Text style={stylize('codeLink')}>{texts.enterMembershipPromoCode}</Text>
      </Touchable>
      <PromoCodeModal
        promoCodeModalVisible={modalVisible}
        onRequestClose={close}
        modalTitle={texts.insertPromoCode}
        modalText={texts.insertPromoCodeDescription}
        promoCode={promoCode}
        onChangePromoCode={setPromoCode}
        getPromoCode={send}
        promoCodeLoading={isSending}
      />
    </>
  );
}

import { texts } from '@/core/texts/texts';
import { PromoCodeModal } from '@/ui/modals/PromoCodeModal';

type RecommendCodeModalProps = {
  isShow: boolean;
  recommendCode: string;
  onChangeCode: (code: string) => void;
  onPress: () => void;
  onRequestClose: () => void;
};

/** Asks for the code of the friend who recommended the app. */
export function RecommendCodeModal({
  isShow,
  recommendCode,
  onChangeCode,
  onPress,
  onRequestClose,
}: RecommendCodeModalProps) {
  return (
    <PromoCodeModal
      promoCodeModalVisible={isShow}
      modalTitle={texts.recomendCodeDialogTitle}
      modalText={texts.recomendCodeDialogText}
      buttonText={texts.submitPromoCode}
      promoCode={recommendCode}
      promoCodeLoading={false}
      onChangePromoCode={onChangeCode}
      getPromoCode={onPress}
      onRequestClose={onRequestClose}
    />
  );
}

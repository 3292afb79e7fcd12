import { useState, type ComponentProps } from 'react';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { TavleroLink } from '@/ui/form/TavleroLink';
import { PromoCodeModal } from '@/ui/modals/PromoCodeModal';
import { selectMayEnterCode } from '../../state/userReducerSelectors';
import { handInRecommendCode } from '../../workers/handInRecommendCode';

/** While a friend's code may be entered: the link to that, and the window that asks for it. */
export function EnterRecommendCodeLink(link: Omit<ComponentProps<typeof TavleroLink>, 'isShow' | 'onPress'>) {
  const store = useAppStore();
  const mayEnter = useAppSelector(selectMayEnterCode);
  /** Null while the window is closed. */
  const [code, setCode] = useState<string | null>(null);

  const submit = () => {
    // The window can still be pressed while it fades.
    if (code === null) return;
    setCode(null);
    void handInRecommendCode(store, code);
  };

  return (
    <>
      <TavleroLink {...link} isShow={mayEnter} onPress={() => setCode('')} />
      <PromoCodeModal
        promoCodeModalVisible={code !== null}
        modalTitle={texts.recomendCodeDialogTitle}
        modalText={texts.recomendCodeDialogText}
        buttonText={texts.submitPromoCode}
        promoCode={code ?? ''}
        promoCodeLoading={false}
        onChangePromoCode={text => code !== null && setCode(text)}
        getPromoCode={submit}
        onRequestClose={() => setCode(null)}
      />
    </>
  );
}

import { useState, type ComponentProps } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { TavleroLink } from '@/ui/form/TavleroLink';
import { submitRecommendCode } from '../../state/userActions';
import { selectMayEnterCode } from '../../state/userSelectors';
import { RecommendCodeModal } from './RecommendCodeModal';

/** While a friend's code may be entered: the link to that, and the window that asks for it. */
export function EnterRecommendCodeLink(link: Omit<ComponentProps<typeof TavleroLink>, 'isShow' | 'onPress'>) {
  const dispatch = useAppDispatch();
  const mayEnter = useAppSelector(selectMayEnterCode);
  /** Null while the window is closed. */
  const [code, setCode] = useState<string | null>(null);

  const submit = () => {
    // The window can still be pressed while it fades.
    if (code === null) return;
    setCode(null);
    dispatch(submitRecommendCode(code));
  };

  return (
    <>
      <TavleroLink {...link} isShow={mayEnter} onPress={() => setCode('')} />
      <RecommendCodeModal
        isShow={code !== null}
        recommendCode={code ?? ''}
        onChangeCode={text => code !== null && setCode(text)}
        onPress={submit}
        onRequestClose={() => setCode(null)}
      />
    </>
  );
}

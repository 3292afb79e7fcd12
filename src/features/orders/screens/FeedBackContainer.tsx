import { useState } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { setUserFeedBack } from '@/features/account/state/userActions';
import { keyboard } from '@/platform/keyboard/keyboard';
import { toast } from '@/platform/toast/toast';
import { FeedbackForm } from '../components/rating/FeedbackForm';
import { selectOrderHistory } from '../state/orderSelectors';
import { InstantFeedback } from './InstantFeedback';

const selectSending = fieldsOf('userReducer')('setFeedbackRequest');
const selectFailed = fieldsOf('userReducer')('setFeedbackError');

/** Feedback about the service, under an offer to rate the latest order. */
export function FeedBackContainer({ route, navigator }: ScreenProps<'FeedBackContainer'>) {
  const { dispatch, getState } = useAppStore();
  const [text, setText] = useState('');
  const sending = useAppSelector(selectSending);
  const [latestOrder] = useAppSelector(selectOrderHistory);

  useStoreChange(selectSending, stillSending => {
    if (stillSending) return;
    keyboard.dismiss();
    if (selectFailed(getState())) return toast.show(texts.givefeedbackFailure, { position: 'CENTER' });
    setText('');
    toast.show(texts.givefeedbackSuccess, { position: 'CENTER' });
    if (isOnTop({ route, navigator })) navigator.pop();
  });

  return (
    <FeedbackForm
      section="FeedBackPage"
      text={text}
      onChangeText={setText}
      sending={sending}
      onSend={() => dispatch(setUserFeedBack(text))}
    >
      <InstantFeedback route={route} navigator={navigator} order={latestOrder} />
    </FeedbackForm>
  );
}

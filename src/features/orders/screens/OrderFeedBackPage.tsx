import { useState } from 'react';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { FeedbackForm } from '../components/rating/FeedbackForm';
import { useSendRating } from '../hooks/useSendRating';
import { selectOrder } from '../state/orderSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OrderFeedBackPage: { orderId: string };
  }
}

/** Words about an order that the guest has rated. They are sent with that rating. */
export function OrderFeedBackPage({ route: { orderId } }: ScreenProps<'OrderFeedBackPage'>) {
  const [text, setText] = useState('');
  const rating = useAppSelector(state => selectOrder(state, orderId)?.userRating);
  const { send, sending } = useSendRating(() => setText(''));

  return (
    <FeedbackForm
      section="OrderFeedBackPage"
      text={text}
      onChangeText={setText}
      sending={sending}
      onSend={() => rating && send(rating, orderId, text)}
    />
  );
}

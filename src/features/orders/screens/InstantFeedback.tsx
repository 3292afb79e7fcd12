import { View } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { AnimatedPoint } from '../components/rating/AnimatedPoint';
import { RatingOrderHeader } from '../components/rating/RatingOrderHeader';
import { RatingPointButton } from '../components/rating/RatingPointButton';
import { stylize } from '../components/rating/ratingStyles';
import { useSendRating } from '../hooks/useSendRating';
import { RATINGS, ratingOffer } from '../rules/ratings';

type InstantFeedbackProps = Pick<ScreenProps, 'route' | 'navigator'> & {
  order?: OrderRecord;
  /** The page wants the faces although the order is rated. */
  visible?: boolean;
  onSubmitSuccess?: () => void;
};

/** Four faces with which to rate an order that has ended. A press sends the rating at once. */
export function InstantFeedback({
  route,
  navigator,
  order,
  visible = true,
  onSubmitSuccess,
}: InstantFeedbackProps) {
  const { send, selectedRating } = useSendRating(onSubmitSuccess);
  if (!config.enablePurchaseFeedback || !order) return null;

  const { header, points } = ratingOffer(order, route.title, visible);
  const openOrder = () =>
    openingOnce({ route, navigator }).push(
      routeTo('OrderDetailsPage', { orderId: order.id, isActiveOrder: false }),
    );

  return (
    <View>
      {header && <RatingOrderHeader order={order} onPress={openOrder} />}
      <View aria-hidden={!points} style={[stylize('ratingContainer'), !points && stylize('closed')]}>
        {RATINGS.map(rating => (
          <AnimatedPoint key={rating} visible={points} pulsing={rating === selectedRating}>
            <RatingPointButton id={rating} disabled={!points} onPress={() => send(rating, order.id)} />
          </AnimatedPoint>
        ))}
      </View>
    </View>
  );
}

import type { OrderRecord } from '@/api/records';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { currentCode, isStatusCompleted } from './orderStatus';

export const RATINGS = [1, 2, 3, 4] as const;
export type Rating = (typeof RATINGS)[number];

/** Each face's name among the texts and in the theme. */
export const RATING_VALUES = {
  1: { key: 'dissatisfied', icon: 'DISSATISFIED' },
  2: { key: 'neutral', icon: 'NEUTRAL' },
  3: { key: 'satisfied', icon: 'SATISFIED' },
  4: { key: 'verySatisfied', icon: 'VERY_SATISFIED' },
} as const;

export const isRating = (value: unknown): value is Rating => RATINGS.some(rating => rating === value);

/** What the rating block shows on a page. With `again` an order's own pages offer to change its rating. */
export function ratingOffer(order: OrderRecord, page: RouteTitle, again: boolean) {
  const ended = isStatusCompleted(currentCode(order));
  const unrated = ended && !isRating(order.userRating);
  const isFeedbackPage = page === 'FeedBackContainer' || page === 'OrderFeedBackPage';
  const isOrdersPage = page === 'OrderDetailsPage' || page === 'OrderFeedBackPage';
  return {
    header: isFeedbackPage && unrated,
    points: isOrdersPage ? unrated || (ended && again) : isFeedbackPage && unrated,
  };
}

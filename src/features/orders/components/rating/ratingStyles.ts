/*
 * Provides the styles of the rating views and the icon of each face. Icon values go through one
 * lookup with a fallback, names and colours are gathered into tables by rating, and faceIcon
 * combines them into an icon's props.
 */
import { onceForTheme } from '@/theme/onceForTheme';
import { styleModule } from '@/theme/styleModule';
import { ThemeManager } from '@/theme/ThemeManager';
import { RATING_VALUES, RATINGS, type Rating } from '../../rules/ratings';

export const { stylize, stylizeConst } = styleModule('InstantFeedback', theme => ({
  ratingContainer: { flexDirection: 'row', justifyContent: 'space-around', alignItems: 'center' },
  closed: { height: 0, pointerEvents: 'none' },
  feedbackOrderDataContainer: { padding: theme('PADDING_FEEDBACK_RATING_CONTAINER') },
  feedbackPageOrderTitle: theme.text('FEEDBACK_RATE_ORDER_TITLE'),
  feedbackPageOrderDescription: theme.text('FEEDBACK_RATE_ORDER_DESCRIPTION'),
}));

/** A brand without faces of its own gets the platform's: nobody could rate with invisible ones. */
const iconValue = (key: string) => stylizeConst(key) ?? ThemeManager.getPlatformValue('InstantFeedback', key);

/**
 * Number also accepts a size held as text: "48" gives 48.
 */
export const faceSize = () => Number(iconValue('ICON_POINT_SIZE'));

/**
 * For NAME, a rating whose icon is X reads ICON_X_POINT_NAME. The result is a function, so a table
 * is fetched by a call before it is indexed.
 */
const ofRatings = (key: 'NAME' | 'COLOR') =>
  onceForTheme((): Record<number, string> =>
    Object.fromEntries(
      RATINGS.map(rating => [rating, String(iconValue(`ICON_${RATING_VALUES[rating].icon}_POINT_${key}`))]),
    ),
  );
const ICON_TO_RATING = ofRatings('NAME');
const ICON_COLOR_TO_RATING = ofRatings('COLOR');

export const faceIcon = (rating: Rating) => ({
  lib: String(iconValue('ICON_POINT_LIB')),
  name: ICON_TO_RATING()[rating],
  color: ICON_COLOR_TO_RATING()[rating],
});

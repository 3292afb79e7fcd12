import { baseText } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { ThemeManager } from '@/theme/ThemeManager';
import { RATING_VALUES, type Rating } from '../../rules/ratings';

export const { stylize, stylizeConst } = styleModule('InstantFeedback', theme => ({
  ratingContainer: { flexDirection: 'row', justifyContent: 'space-around', alignItems: 'center' },
  closed: { height: 0, pointerEvents: 'none' },
  feedbackOrderDataContainer: { padding: theme('PADDING_FEEDBACK_RATING_CONTAINER') },
  feedbackPageOrderTitle: baseText(theme, 'FEEDBACK_RATE_ORDER_TITLE'),
  feedbackPageOrderDescription: baseText(theme, 'FEEDBACK_RATE_ORDER_DESCRIPTION'),
}));

/** A brand without faces of its own gets the platform's: nobody could rate with invisible ones. */
const iconValue = (key: string) => stylizeConst(key) ?? ThemeManager.getPlatformValue('InstantFeedback', key);

export const faceSize = () => Number(iconValue('ICON_POINT_SIZE'));

export const faceIcon = (rating: Rating) => ({
  lib: String(iconValue('ICON_POINT_LIB')),
  name: String(iconValue(`ICON_${RATING_VALUES[rating].icon}_POINT_NAME`)),
  color: String(iconValue(`ICON_${RATING_VALUES[rating].icon}_POINT_COLOR`)),
});

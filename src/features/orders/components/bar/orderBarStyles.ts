/*
 * Builds the styles of the order bar from the OrderPage section of the theme. The callback first
 * prepares the pieces that several entries share, then returns one object whose keys are the names
 * passed to stylize. Sizes and colours are read by key, while directions and alignments are fixed
 * here.
 */
import { styleModule } from '@/theme/styleModule';

export const { stylize } = styleModule('OrderPage', theme => {
  // minStatusStepText takes all of this style, while minStatusItemNumber takes just its
  // fontFamily, laid over the number's own text style, so digit and name share a typeface.
  const name = theme.text('MIN_STATUS_ITEM_NAME');
  // A page's own button may stand right above the bar, in the same colour.
  const edge = { borderTopWidth: 1, borderTopColor: theme<string>('COLOR_MIN_STATUS_ITEM_NAME') };
  // minStatusContent and readyOrderAnimation read the same height key, which keeps the ready
  // message as tall as the row around it.
  return {
    minStatusContainer: { overflow: 'hidden', backgroundColor: theme('BG_COLOR_MIN_ORDER_STATUS') },
    minStatusContent: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      height: theme('HEIGHT_MIN_ORDER_STATUS'),
      ...edge,
    },
    minStatusItem: { flexDirection: 'row', alignItems: 'center' },
    dimmed: { opacity: 0.5 },
    minStatusItemStep: {
      alignItems: 'center',
      justifyContent: 'center',
      width: theme('WIDTH_MIN_STATUS_ITEM'),
      height: theme('HEIGHT_MIN_STATUS_ITEM'),
      borderRadius: theme('BORDER_RADIUS_MIN_STATUS_ITEM'),
      backgroundColor: theme('BG_COLOR_MIN_STATUS_ITEM'),
    },
    minStatusItemNumber: { ...theme.text('MIN_STATUS_NUMBER'), fontFamily: name.fontFamily },
    minStatusStepText: { ...name, marginLeft: theme('MARGIN_LEFT_MIN_STATUS_ITEM_NAME') },
    readyOrderAnimation: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      height: theme('HEIGHT_MIN_ORDER_STATUS'),
      ...edge,
      paddingHorizontal: theme('PADDING_READY_ORDER_ANIMATION'),
    },
    readyOrderAnimationText: { ...theme.text('READY_ORDER_ANIMATION'), flexShrink: 1 },
    readyOrderAnimationIcon: { marginHorizontal: theme('MARGIN_X_ICON_READY_ORDER_STATUS') },
  };
});

import { memo } from 'react';
import { View } from 'react-native';
import { styleModule } from '@/theme/styleModule';

export const LINE_HEIGHT = 7;
/** A little less than a stripe takes with its gap, so that the last one is not missing. */
const STEP = 14;

/** Stripes from the left edge to `reach`: how far an order is. */
export const OrderAnimationLine = memo(function OrderAnimationLine({ reach = 0 }: { reach?: number }) {
  return (
    <View style={stylize('animationRow')}>
      {Array.from({ length: Math.ceil(Math.trunc(reach) / STEP) }, (_, index) => (
        <View key={index} style={stylize('animationFirstLine')} />
      ))}
    </View>
  );
});

const { stylize } = styleModule('OrderPage', theme => ({
  animationRow: { flexDirection: 'row', alignItems: 'center', height: LINE_HEIGHT, overflow: 'hidden' },
  animationFirstLine: {
    width: 5,
    height: 10,
    marginLeft: 1,
    marginRight: 9,
    transform: [{ rotate: '30deg' }],
    backgroundColor: theme('BG_COLOR_ORDER_STATUS_STRIP_ANIMATION'),
  },
}));

import { View } from 'react-native';
import { styleModule } from '@/theme/styleModule';

export const LINE_HEIGHT = 7;
/** A little less than a stripe takes with its gap, so that the last one is not missing. */
const STEP = 14;

export type ActiveLayout = { x: number; width: number };

/** Stripes from the left edge to the right end of `activeLayout`: how far an order is. */
export function OrderAnimationLine({
  activeLayout: { x, width } = { x: 0, width: 0 },
}: {
  activeLayout?: ActiveLayout;
}) {
  const stripes = Math.ceil((Math.trunc(x) + Math.trunc(width)) / STEP);
  return (
    <View style={stylize('animationRow')}>
      <View style={stylize('orderAnimationWrapper')}>
        {Array.from({ length: stripes }, (_, index) => (
          <View key={index} style={stylize('animationFirstLine')} />
        ))}
      </View>
    </View>
  );
}

const { stylize } = styleModule('OrderPage', theme => ({
  animationRow: { flexDirection: 'row', height: LINE_HEIGHT, overflow: 'hidden' },
  orderAnimationWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: theme('BG_COLOR_MIN_ORDER_STATUS'),
  },
  animationFirstLine: {
    width: 5,
    height: 10,
    marginLeft: 1,
    marginRight: 9,
    transform: [{ rotate: '30deg' }],
    backgroundColor: theme('BG_COLOR_ORDER_STATUS_STRIP_ANIMATION'),
  },
}));

import { Animated } from 'react-native';
import { texts } from '@/core/texts/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { stylize } from '../productsPageStyles';
import { arrowsShift, headerHeight } from './headerMotion';
import { themeIcon } from './themeIcon';

type SlideArrowsProps = {
  page: number;
  shopsCount: number;
  /** How far a swipe has got from one page to the next: 0 to 1. */
  offset: Animated.Value;
  /** Of the list that is shown. */
  scrollY: Animated.Value;
  slideTo: (page: number) => void;
};

/** To the neighbouring shops. They lie over the pager and are hidden while it moves. */
export function SlideArrows({ page, shopsCount, offset, scrollY, slideTo }: SlideArrowsProps) {
  const opacity = offset.interpolate({
    inputRange: [0, 0.01, 0.1, 0.9, 0.99, 1],
    outputRange: [1, 0.5, 0, 0, 0.5, 1],
  });
  const arrow = (icon: string, label: string, target: number) => {
    const atEnd = target < 0 || target >= shopsCount;
    return (
      <IconButton
        {...themeIcon(icon)}
        aria-label={label}
        disabled={atEnd}
        hitSlop={10}
        style={atEnd && stylize('slideButtonAtEnd')}
        onPress={() => slideTo(target)}
      />
    );
  };

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        stylize('slideButtons'),
        { top: headerHeight() / 2, opacity, transform: [{ translateY: arrowsShift(scrollY) }] },
      ]}
    >
      {arrow('SLIDE_LEFT', texts.previousShopButton, page - 1)}
      {arrow('SLIDE_RIGHT', texts.nextShopButton, page + 1)}
    </Animated.View>
  );
}

import { memo } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { IconLibs } from '../icons/IconLibs';
import { stylizeConst } from './selectStyles';
import { useSwell } from './useSwell';

export type AnimatedCheckMarkProps = {
  isSelected: boolean;
  style: StyleProp<ViewStyle>;
  iconSizeIos?: number;
  iconSizeAndroid?: number;
  iconLib?: string;
  // The check box's public names, though they are crossed: `iconName` is the tick's colour, `iconColor` its glyph.
  iconName?: string;
  iconColor?: string;
};

/** A box that swells for a moment when it is ticked. It redraws only when `isSelected` changes. */
export const AnimatedCheckMark = memo(
  function AnimatedCheckMark({
    isSelected,
    style,
    iconLib = IconLibs.MaterialIcon,
    iconName,
    iconColor = 'check',
    ...sizes
  }: AnimatedCheckMarkProps) {
    const scale = useSwell(isSelected);
    const backgroundColor = stylizeConst<string>(
      isSelected ? 'SELECT_ICON_COLOR_SELECTED' : 'SELECT_ICON_COLOR_UNSELECTED',
    );
    return (
      <Animated.View style={[style, { backgroundColor, transform: [{ scale }] }]}>
        {isSelected && (
          <Icon
            lib={iconLib}
            name={iconColor}
            color={iconName}
            size={Platform.OS === 'ios' ? sizes.iconSizeIos : sizes.iconSizeAndroid}
          />
        )}
      </Animated.View>
    );
  },
  (before, after) => before.isSelected === after.isSelected,
);

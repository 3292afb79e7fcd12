/*
 * Draws a button that is loading, inactive or active, tested in that order, so loading wins over
 * `notActive`. The last two share `content` for label and icon and differ in their press handler,
 * feedback and styles. Looks that the caller leaves out come from the theme through
 * `buttonStyles`.
 */
import { memo } from 'react';
import { View, type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { noop } from '@/core/helpers/noop';
import { Icon } from '../icons/Icon';
import { IconLibs } from '../icons/IconLibs';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { stylize, stylizeConst } from './buttonStyles';
import { KitLoader } from './KitLoader';

type SaveButtonProps = {
  buttonText: string;
  onPress: () => void;
  isLoading?: boolean;
  /** Draws the inactive look, whose press calls `notActivePress`. */
  notActive?: boolean;
  notActivePress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** Null: the inactive label looks like the active one. */
  notActiveButtonTextStyle?: StyleProp<TextStyle> | null;
  disabledButtonStyle?: StyleProp<ViewStyle>;
  loaderColor?: ColorValue;
  iconLib?: string;
  iconName?: string;
  iconSize?: number;
  iconColor?: ColorValue;
  disableIcon?: boolean;
  underlayColor?: ColorValue;
};

export const SaveButton = memo(function SaveButton({
  buttonText,
  onPress,
  isLoading,
  notActive,
  notActivePress = noop,
  buttonStyle,
  buttonTextStyle,
  notActiveButtonTextStyle = [],
  disabledButtonStyle = stylize('disabledButtonStyle'),
  loaderColor = '#fff',
  iconLib = IconLibs.FontAwesomeIcon,
  iconName = 'angle-right',
  iconSize = stylizeConst('ICON_SIZE_SAVE_BUTTON'),
  iconColor = stylizeConst('ICON_COLOR_SAVE_BUTTON'),
  disableIcon,
  underlayColor = stylizeConst('UNDERLAY_COLOR_SAVE_BUTTON'),
}: SaveButtonProps) {
  // The caller's text style follows the theme's and so overrides it key by key.
  const content = (textStyle: StyleProp<TextStyle>) => (
    <View style={stylize('saveButtonContent')}>
      <Text style={[stylize('saveButtonText'), textStyle]}>{buttonText}</Text>
      {!disableIcon && <Icon lib={iconLib} name={iconName} size={iconSize} color={iconColor} />}
    </View>
  );

  // Nothing here can be pressed, so neither handler runs while the spinner replaces the label.
  if (isLoading) {
    return (
      <View style={[stylize('saveButton'), buttonStyle]}>
        <KitLoader color={loaderColor} />
      </View>
    );
  }
  // The press stays enabled, so that `notActivePress` can explain why nothing is saved. An omitted
  // `notActiveButtonTextStyle` becomes an empty list and drops `buttonTextStyle`; only null
  // carries that style over.
  if (notActive) {
    // Order matters: `disabledButtonStyle` comes after `buttonStyle`, so a custom background
    // colour doesn't hide the inactive one. The theme's disabled style stays underneath and fills
    // in what a caller's own version leaves out.
    return (
      <View style={[stylize('saveButton'), stylize('disabledButtonStyle'), buttonStyle, disabledButtonStyle]}>
        <Touchable feedback="none" aria-label={buttonText} onPress={notActivePress}>
          {content(notActiveButtonTextStyle === null ? buttonTextStyle : notActiveButtonTextStyle)}
        </Touchable>
      </View>
    );
  }
  return (
    <Touchable
      feedback="highlight"
      pressColor={underlayColor}
      aria-label={buttonText}
      style={[stylize('saveButton'), buttonStyle]}
      onPress={onPress}
    >
      {content(buttonTextStyle)}
    </Touchable>
  );
});

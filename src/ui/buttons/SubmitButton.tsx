/*
 * Draws the button in one of three states: a loader while work is going on, a grey box whose press
 * may explain itself, or the live button. Loading is looked at first, so it wins over `notActive`.
 * The shared button style and the caller's box style apply in every state.
 */
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { texts } from '@/core/texts/texts';
import { styleModule } from '@/theme/styleModule';
import { styles } from '@/theme/styles';
import { Icon } from '../icons/Icon';
import { IconLibs } from '../icons/IconLibs';
import { Loader } from '../loaders/Loader';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export type SubmitButtonProps = {
  onPress?: () => void;
  /** Without it the button says "save". */
  buttonText?: string;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** May also carry the colour shown while pressed. */
  style?: StyleProp<ViewStyle & { underlayColor?: ColorValue }>;
  /**
   * Wins over the one in `style`; the brand's ripple colour is used when neither is given.
   */
  underlayColor?: ColorValue;
  /** Shows that the press is being worked on; no further press counts. */
  isLoading?: boolean;
  /** Grey; a press calls `notActivePress` instead. */
  notActive?: boolean;
  notActivePress?: () => void;
  /**
   * Of the arrow only; the label takes its colour from the brand or from `buttonTextStyle`.
   */
  iconColor?: ColorValue;
  disableIcon?: boolean;
};

/** The main action at the bottom of a page or a window. */
export function SubmitButton({
  onPress,
  buttonText,
  buttonTextStyle,
  style,
  underlayColor,
  isLoading,
  notActive,
  notActivePress,
  iconColor = stylizeConst('COLOR_SAVE_BUTTON_TEXT'),
  disableIcon,
}: SubmitButtonProps) {
  // `underlayColor` is no view style, so it is taken out before the rest reaches a box. Flattening
  // a missing style gives undefined, hence the empty object.
  const { underlayColor: ownUnderlayColor, ...boxStyle } = StyleSheet.flatten(style) ?? {};
  // `||` rather than `??`, so that an empty string also becomes "save".
  const label = buttonText || texts.saveButton;

  const content = (
    <>
      <Text style={[styles().buttonText, stylize('label'), buttonTextStyle]}>{label}</Text>
      {!disableIcon && <Icon lib={IconLibs.FontAwesomeIcon} name="angle-right" size={22} color={iconColor} />}
    </>
  );

  // No touchable is drawn here, so neither handler can be called and screen readers find no
  // button.
  if (isLoading) {
    return (
      <View style={[styles().button, layout.centred, boxStyle]}>
        <Loader color="#fff" />
      </View>
    );
  }
  // Without `notActivePress` the touchable is disabled too, and a press does nothing at all.
  if (notActive) {
    return (
      <View style={[styles().button, styles().disabledButtonColor, layout.centred, boxStyle]}>
        <Touchable
          feedback="none"
          aria-label={label}
          disabled={!notActivePress}
          style={layout.row}
          onPress={notActivePress}
        >
          {content}
        </Touchable>
      </View>
    );
  }
  return (
    <Touchable
      feedback="highlight"
      pressColor={underlayColor ?? ownUnderlayColor ?? stylizeConst('COLOR_BUTTON_RIPPLE')}
      aria-label={label}
      style={[styles().button, layout.middle, boxStyle]}
      onPress={onPress}
    >
      <View style={[layout.row, layout.centred]}>{content}</View>
    </Touchable>
  );
}

/**
 * Stands below its use: the default of `iconColor` asks for `stylizeConst` only when a button is
 * drawn, and by then this line has run.
 */
const { stylize, stylizeConst } = styleModule('MAIN', theme => ({
  label: { flexShrink: 1, marginRight: 7, color: theme('COLOR_SAVE_BUTTON_TEXT') },
}));

const layout = StyleSheet.create({
  row: { flexDirection: 'row' },
  middle: { justifyContent: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});

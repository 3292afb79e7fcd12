import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { styleModule } from '@/theme/styleModule';
import { Icon } from '../icons/Icon';
import { IconLibs } from '../icons/IconLibs';
import { Touchable } from '../Touchable';

const { stylize, stylizeConst } = styleModule('NavigationBar', theme => ({
  icon: { margin: theme('MARGIN_DEFAULT_NAVBAR_ICON_IOS') },
}));

type NavBarIconProps = {
  /** What screen readers call it. */
  'aria-label': string;
  name: string;
  cb: () => void;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  /** Of the area that takes the press. */
  styleContainer?: StyleProp<ViewStyle>;
  isHide?: boolean;
  /** From the Material set, else from Ionicons. */
  MIcon?: boolean;
};

/** A button in the bar that a list draws over its top on iOS. */
export function NavBarIcon({
  name,
  cb,
  size,
  color,
  style,
  styleContainer,
  isHide,
  MIcon,
  ...rest
}: NavBarIconProps) {
  if (isHide) return null;
  const lib = MIcon
    ? (stylizeConst<string>('ICON_DEFAULT_NAVBAR_LIB_MATERIAL') ?? IconLibs.MaterialIcon)
    : (stylizeConst<string>('ICON_DEFAULT_NAVBAR_LIB_IONICON') ?? IconLibs.IonIcon);
  return (
    <Touchable {...rest} style={styleContainer} onPress={cb}>
      <Icon
        lib={lib}
        name={name}
        size={size ?? stylizeConst('SIZE_DEFAULT_NAVBAR_ICON_IOS')}
        color={color ?? stylizeConst('COLOR_DEFAULT_NAVBAR_ICON_IOS')}
        style={style ?? stylize('icon')}
      />
    </Touchable>
  );
}

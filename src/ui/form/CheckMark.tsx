import type { ColorValue } from 'react-native';
import { Icon } from '../icons/Icon';
import { IconLibs } from '../icons/IconLibs';

type CheckMarkProps = {
  checked: boolean;
  /** Round, for one choice out of several. */
  round?: boolean;
  color?: ColorValue;
  uncheckedColor?: ColorValue;
};

const glyphs = {
  square: { on: 'check-square', off: 'square-o' },
  round: { on: 'check-circle', off: 'circle-o' },
};

/** The picture of a check box, in phones and browsers alike. */
export function CheckMark({ checked, round, color, uncheckedColor }: CheckMarkProps) {
  const { on, off } = glyphs[round ? 'round' : 'square'];
  return (
    <Icon
      lib={IconLibs.FontAwesomeIcon}
      name={checked ? on : off}
      size={24}
      color={checked ? color : uncheckedColor}
    />
  );
}

import { memo } from 'react';
import { styleModule } from '@/theme/styleModule';
import { Touchable } from '../Touchable';
import { CheckMark } from './CheckMark';

type CheckboxProps = {
  name: string;
  checked: boolean;
  onChange: (checked: boolean, name: string) => void;
  /** An empty colour counts as none. */
  fillColor?: string;
  borderOffColor?: string;
  /** What is ticked, for screen readers. */
  'aria-label'?: string;
};

/** A check box without a state of its own: the caller keeps the value that it reports. */
export const UI_Checkbox = memo(function UI_Checkbox({
  name,
  checked,
  onChange,
  fillColor,
  borderOffColor,
  'aria-label': label,
}: CheckboxProps) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={label}
      hitSlop={10}
      style={stylize('resetStyles')}
      onPress={() => onChange(!checked, name)}
    >
      <CheckMark
        checked={checked}
        color={fillColor || stylizeConst('FILL_COLOR')}
        uncheckedColor={borderOffColor || stylizeConst('BORDER_OFF_COLOR')}
      />
    </Touchable>
  );
});

const { stylize, stylizeConst } = styleModule('UI_Checkbox', () => ({
  resetStyles: { marginLeft: 0, padding: 0 },
}));

/*
 * Draws a pressable box that holds its own tick, starting from `checked`. A press flips the local
 * state and reports the new value with `name`, so the tick stays even if the parent never hands it
 * back.
 */
import { useState, type ComponentType } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { IconLibs } from '../icons/IconLibs';
import { Touchable } from '../Touchable';
import { KitIcon } from './KitIcon';

type KitCheckBoxProps = {
  name?: string;
  checked?: boolean;
  onChange?: (checked: boolean, name?: string) => void;
  fillColor?: string;
  borderOnColor?: string;
  borderOffColor?: string;
  CheckIconComponent?: ComponentType;
  style?: StyleProp<ViewStyle>;
  /** What is ticked, for screen readers. */
  'aria-label'?: string;
};

/** A check box that keeps its own state and takes over each new value of `checked`. */
export function KitCheckBox({
  name,
  checked = false,
  onChange,
  fillColor = '#ffffff',
  borderOnColor = '#000000',
  borderOffColor = '#000000',
  CheckIconComponent = CheckIcon,
  style,
  'aria-label': label,
}: KitCheckBoxProps) {
  // Holds the `checked` last seen, not the tick shown. After a press on an unticked box `given` is
  // false and `isChecked` true; a parent that redraws with false again changes nothing, and only a
  // switch to true resets both. Comparing with `isChecked` instead would undo each press at once.
  const [given, setGiven] = useState(checked);
  const [isChecked, setIsChecked] = useState(checked);
  if (given !== checked) {
    setGiven(checked);
    setIsChecked(checked);
  }

  const flip = () => {
    setIsChecked(!isChecked);
    onChange?.(!isChecked, name);
  };

  // These stand last in the style list, so `style` can't change the border or background colour.
  const colors = isChecked
    ? { borderColor: borderOnColor, backgroundColor: fillColor }
    : { borderColor: borderOffColor, backgroundColor: 'transparent' };
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      testID="checkHandler-testID"
      activeOpacity={0.7}
      hitSlop={10}
      style={[styles.checkbox, style, colors]}
      onPress={flip}
    >
      {isChecked && <CheckIconComponent />}
    </Touchable>
  );
}

const CheckIcon = () => <KitIcon lib={IconLibs.FontAwesomeIcon} name="check" size={17} color="#000" />;

const styles = StyleSheet.create({
  checkbox: {
    width: 22,
    height: 22,
    borderWidth: 2,
    borderRadius: 3,
    marginRight: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

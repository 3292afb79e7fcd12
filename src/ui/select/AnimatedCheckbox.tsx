import { Touchable } from '../Touchable';
import { AnimatedCheckMark, type AnimatedCheckMarkProps } from './AnimatedCheckMark';

type AnimatedCheckboxProps = AnimatedCheckMarkProps & {
  selectCallback: () => void;
  /** What is ticked, for screen readers. */
  'aria-label'?: string;
};

/** A tick box of its own. The caller keeps whether it is selected. */
export function AnimatedCheckbox({ selectCallback, 'aria-label': label, ...mark }: AnimatedCheckboxProps) {
  return (
    <Touchable role="checkbox" aria-checked={mark.isSelected} aria-label={label} onPress={selectCallback}>
      <AnimatedCheckMark {...mark} />
    </Touchable>
  );
}

/*
 * Turns a rating into a pressable face, with its icon from the theme and a spoken name joined from
 * the label and the rating's name.
 */
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/Touchable';
import { RATING_VALUES, type Rating } from '../../rules/ratings';
import { faceIcon, faceSize } from './ratingStyles';

type RatingPointButtonProps = {
  id: Rating;
  /**
   * When left out, faceSize() supplies the theme's size at render.
   */
  iconSize?: number;
  /** What screen readers say before the face's name. */
  label?: string;
  /**
   * Reaches Touchable together with onPress through the rest props.
   */
  disabled?: boolean;
  onPress: () => void;
};

/** One face. */
export function RatingPointButton({ id, iconSize = faceSize(), label, ...rest }: RatingPointButtonProps) {
  return (
    <Touchable aria-label={joined(': ', label, texts.ratingNames[RATING_VALUES[id].key])} {...rest}>
      <Icon {...faceIcon(id)} size={iconSize} />
    </Touchable>
  );
}

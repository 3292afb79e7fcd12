/*
 * Draws one row of a multiple choice, with either the whole row or only its check box as the press
 * target. Both layouts share the same `select`, texts and mark. A press only reports to the
 * caller, and the tick changes once a new `isSelected` comes back.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Touchable } from '../Touchable';
import { AnimatedCheckbox } from './AnimatedCheckbox';
import { AnimatedCheckMark } from './AnimatedCheckMark';
import { PRESS_TYPES, type PressType } from './pressTypes';
import { descriptionOf, idOf, nameOf, type SelectId, type SelectItem } from './selectItem';
import { SelectListItemContent } from './SelectListItemContent';
import { stylize, stylizeConst } from './selectStyles';

export type MultiSelectItemProps = {
  item: SelectItem;
  isSelected: boolean;
  /** What reacts to a press: only the check box, or the whole row. */
  pressType?: PressType;
  onSelectItem?(id: SelectId): void;
  /** Told instead where `onSelectItem` is absent. */
  onSelectMultiItem?(name: string): void;
};

/** A row with a tick. It ticks nothing itself: the caller changes its selection and hands it back. */
export const MultiSelectItem = memo(function MultiSelectItem({
  item,
  isSelected,
  pressType = PRESS_TYPES.icon,
  onSelectItem,
  onSelectMultiItem,
}: MultiSelectItemProps) {
  const name = nameOf(item);
  // The two callbacks get different values: `onSelectItem` the id, `onSelectMultiItem` the name.
  // They never both run for one press.
  const select = () => (onSelectItem ? onSelectItem(idOf(item)) : onSelectMultiItem?.(name));

  const texts = <SelectListItemContent name={name} description={descriptionOf(item)} />;
  // The colour goes in as `iconName` and the glyph as `iconColor` because `AnimatedCheckMark`
  // reads them that way round; changing one side alone would swap them.
  const mark = {
    isSelected,
    style: stylize('iconContainer'),
    iconSizeIos: stylizeConst<number>('ICON_CHECKBOX_SIZE_IOS'),
    iconSizeAndroid: stylizeConst<number>('ICON_CHECKBOX_SIZE_ANDROID'),
    iconLib: stylizeConst<string>('ICON_CHECKBOX_LIBRARY'),
    iconName: stylizeConst<string>('ICON_CHECKBOX_COLOR'),
    iconColor: stylizeConst<string>('ICON_CHECKBOX_NAME'),
  };

  // The row itself is the check box here, so it holds the bare mark; `AnimatedCheckbox` would nest
  // a second press target in it.
  if (pressType === PRESS_TYPES.row) {
    return (
      <Touchable
        role="checkbox"
        aria-checked={isSelected}
        style={stylize('multiSelectItem')}
        onPress={select}
      >
        <AnimatedCheckMark {...mark} />
        {texts}
      </Touchable>
    );
  }
  // The texts lie outside the press target, so the box needs the name as its label.
  return (
    <View style={stylize('multiSelectItem')}>
      <AnimatedCheckbox {...mark} aria-label={name} selectCallback={select} />
      {texts}
    </View>
  );
});

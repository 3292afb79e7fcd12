/*
 * Draws one pressable row: the helpers of `selectItem` read the item, `SelectListItemContent`
 * shows its texts, and a press hands its identifier to `onSelectItem`, if there is one. Colours
 * and text styles come from the theme section that the caller names.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../Touchable';
import { descriptionOf, idOf, nameOf, type SelectId, type SelectItem } from './selectItem';
import { SelectListItemContent } from './SelectListItemContent';
import { rowStyles, type RowSection } from './selectStyles';

type SelectListItemProps = {
  item: SelectItem;
  /** The whole list: its last row has no line below. */
  values: readonly SelectItem[];
  iterator: number;
  section?: RowSection;
  onSelectItem?(id: SelectId): void;
};

/** A row that is picked by a press. */
export function SelectListItem({
  item,
  values,
  iterator,
  section = 'Select',
  onSelectItem,
}: SelectListItemProps) {
  const { stylizeConst } = rowStyles[section];
  // `iterator` counts from 0: of three values, rows 0 and 1 get a line, while row 2 gets `false`,
  // which a style array skips.
  const line = iterator < values.length - 1 && {
    borderBottomWidth: 1,
    borderBottomColor: stylizeConst<string>('BORDER_BOTTOM_COLOR_SELECT_LIST_ITEM'),
  };
  return (
    <Touchable
      feedback="ripple"
      pressColor={stylizeConst('RIPPLE_COLOR_SELECT_LIST_ITEM')}
      style={[styles.row, line]}
      onPress={() => onSelectItem?.(idOf(item))}
    >
      <SelectListItemContent name={nameOf(item)} description={descriptionOf(item)} section={section} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 15, paddingHorizontal: 10 } });

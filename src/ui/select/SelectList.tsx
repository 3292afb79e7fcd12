/*
 * Lists values as rows for a single or a multiple choice, and adds a submit button only for the
 * latter. Presses go straight to the caller's callbacks, and the selection comes back in through
 * `isSelected` or `multiSelectOptions`.
 */
import { ScrollView, View } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { SubmitButton } from '../buttons/SubmitButton';
import { MultiSelectItem, type MultiSelectItemProps } from './MultiSelectItem';
import type { SelectItem } from './selectItem';
import { SelectListItem } from './SelectListItem';
import { stylize, type RowSection } from './selectStyles';

export type SelectListProps = Pick<
  MultiSelectItemProps,
  'pressType' | 'onSelectItem' | 'onSelectMultiItem'
> & {
  values: Iterable<SelectItem>;
  isMultiSelect?: boolean;
  /** The selected items, unless `isSelected` tells. */
  multiSelectOptions?: Iterable<SelectItem>;
  isSelected?(item: SelectItem): boolean;
  submitButtonText?: string;
  submitMultiSelect?: () => void;
  /** The section of the theme that dresses the rows of a single choice. */
  section?: RowSection;
};

/**
 * An estimate for deciding the list's height before anything is measured; it doesn't set the
 * height of a row.
 */
const expectedRowHeight = 50;

/** Values to pick from, at most half a window high. It keeps no selection. */
export function SelectList({
  values,
  isMultiSelect,
  pressType,
  onSelectItem,
  onSelectMultiItem,
  multiSelectOptions = [],
  isSelected,
  submitButtonText,
  submitMultiSelect,
  section,
}: SelectListProps) {
  // Copied to arrays because an iterable, such as a Set, has no `map` or index, and an iterator
  // can be walked only once.
  const items = [...values];
  // Looked up with `includes`, so objects must be the very same ones as in `values`; an equal copy
  // isn't shown as selected. `isSelected` avoids that.
  const selected = [...multiSelectOptions];
  const { width, height } = windowSize.get();
  // In a window 800 high the limit is 400: eight items reach it (8 × 50) and fix the height at
  // 400, while seven (350) leave the height to the content.
  const isLong = expectedRowHeight * items.length >= height / 2;

  return (
    <View
      style={[
        stylize('selectListWrapper'),
        { flexShrink: 1, width: width - 40 },
        isLong && { height: height / 2 },
      ]}
    >
      <ScrollView style={stylize('selectScroll')}>
        {items.map((item, index) =>
          isMultiSelect ? (
            <MultiSelectItem
              key={index}
              item={item}
              pressType={pressType}
              onSelectItem={onSelectItem}
              onSelectMultiItem={onSelectMultiItem}
              isSelected={isSelected ? isSelected(item) : selected.includes(item)}
            />
          ) : (
            <SelectListItem
              key={index}
              item={item}
              values={items}
              iterator={index}
              section={section}
              onSelectItem={onSelectItem}
            />
          ),
        )}
      </ScrollView>
      {isMultiSelect && <SubmitButton onPress={submitMultiSelect} buttonText={submitButtonText} />}
    </View>
  );
}

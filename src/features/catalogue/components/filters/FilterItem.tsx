/*
 * Shows one filter of a list and lets the guest change it. The selection itself belongs to the
 * parent: it comes in as `selectedValues` and goes out through `setFilterBy`. Opening the window
 * copies it into `ticked`, a draft that multi-select filters change option by option and hand over
 * on submit. A single-select filter skips the draft and submits the pressed option at once.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ListFilter } from '@/api/records';
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { idOf } from '@/ui/select/selectItem';
import { SelectModal } from '@/ui/select/SelectModal';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './filterStyles';

type FilterItemProps = {
  filter: ListFilter;
  /** The options that the list is filtered by. */
  selectedValues: string[];
  /**
   * Takes the whole new selection, not a change to it; an empty array clears the filter.
   */
  setFilterBy: (filterType: string, filterValues: string[]) => void;
};

/** One filter: a button with the selected options, and the window in which they are chosen. */
export function FilterItem({ filter, selectedValues, setFilterBy }: FilterItemProps) {
  const { id, name, options, multiSelect } = filter;
  const [isOpen, setOpen] = useState(false);
  /** In the window; they count once they are submitted. */
  const [ticked, setTicked] = useState<string[]>([]);

  const open = () => {
    // Starts from the current selection each time, so ticks left from a window that was closed
    // without submitting are dropped here.
    setTicked(selectedValues);
    setOpen(true);
  };
  const close = () => setOpen(false);
  // Serves both kinds of filter: one option from a press, or all that are ticked.
  const submit = (values: string[]) => {
    setFilterBy(id, values);
    close();
  };
  // Toggles an option and appends new ones at the end. From a and b, pressing a leaves b; pressing
  // a again gives b, a, and the label later names them in that order.
  const tick = (option: string) =>
    setTicked(ticked.includes(option) ? ticked.filter(other => other !== option) : [...ticked, option]);

  // Decides between the two icons: the plain one inside the button, or a separate button that
  // clears the filter without opening the window.
  const isSelected = selectedValues.length > 0;
  const label = getFilterLabel(filter, selectedValues);

  return (
    <View style={stylize('item')}>
      <Touchable
        aria-label={isSelected ? joined(': ', name, label) : name}
        style={stylize('select')}
        onPress={open}
      >
        <Text numberOfLines={1} style={stylize('label')}>
          {label}
        </Text>
        {!isSelected && <FilterSelectIcon />}
      </Touchable>
      {isSelected && (
        <Touchable
          aria-label={joined(': ', texts.clearFilterButton, name)}
          onPress={() => setFilterBy(id, [])}
        >
          <FilterSelectIcon clears />
        </Touchable>
      )}
      <SelectModal
        visible={isOpen}
        modalTitle={name}
        isMultiSelect={multiSelect}
        values={options ?? []}
        isSelected={option => ticked.includes(idOf(option) as string)}
        pressType={SelectModal.PRESS_TYPES.row}
        onSelectItem={option => (multiSelect ? tick(option as string) : submit([option as string]))}
        submitButtonText={texts.submitPromoCode}
        submitMultiSelect={() => submit(ticked)}
        onRequestClose={close}
        onCloseIconPress={close}
      />
    </View>
  );
}

/** The selected options in the order in which they were chosen, or else the filter's name. */
const getFilterLabel = ({ name, options }: ListFilter, selected: string[]) =>
  selected.length > 0
    ? selected.map(value => options?.find(option => option.id === value)?.name ?? '').join(', ')
    : name;

/**
 * The name comes after the spread, so it replaces any name among the shared icon settings.
 */
const FilterSelectIcon = ({ clears }: { clears?: boolean }) => (
  <Icon
    {...iconsOf(stylizeConst)('SELECT_FILTER')}
    name={stylizeConst(clears ? 'ICON_CLEAR_FILTER_NAME' : 'ICON_SELECT_FILTER_NAME')}
    style={stylize('icon')}
  />
);

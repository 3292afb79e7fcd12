/*
 * Renders the select windows and the list under a test theme and checks them from the outside:
 * what a press reports, which boxes are ticked and how high the list is. Rows are found by their
 * text or role, as a guest or a screen reader would find them. The callers' callbacks are mocks,
 * and their recorded calls are the result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { List } from 'immutable';
import { StyleSheet } from 'react-native';
import { texts } from '@/core/texts/texts';
import { windowSize } from '@/platform/windowSize/windowSize';
import { loadTestTheme } from '@/theme/testTheme';
import { SelectList } from './SelectList';
import { SelectModal } from './SelectModal';

beforeEach(() => loadTestTheme());
// Takes back the spy on `windowSize`, which would otherwise give later tests its size.
afterEach(() => jest.restoreAllMocks());

const chili = { id: 7, name: 'Chili', description: 'Hot' };

// Of each case, `%s` takes only the title; the others are the values, the text to press and the
// expected report.
it.each([
  ['the id of a record', [chili], 'Chili', 7],
  ['a text itself', ['Row 1', 'Row 2'], 'Row 2', 'Row 2'],
  ['a value of an immutable list', List(['Row 1']), 'Row 1', 'Row 1'],
])('reports %s when its row is pressed', (_case, values, label, reported) => {
  const onSelectItem = jest.fn();
  render(<SelectModal visible values={values} onSelectItem={onSelectItem} />);

  fireEvent.press(screen.getByText(label));

  // Comparing all calls proves both the argument and that there was just one call.
  expect(onSelectItem.mock.calls).toEqual([[reported]]);
});

describe('with several choices', () => {
  it('ticks what the caller holds and reports the name where no one asks for the id', () => {
    const onSelectMultiItem = jest.fn();
    const submitMultiSelect = jest.fn();
    const window = { visible: true, isMultiSelect: true, onSelectMultiItem, submitMultiSelect };
    render(<SelectModal {...window} values={[chili, 'Garlic']} multiSelectOptions={['Garlic']} />);

    expect(screen.getByRole('checkbox', { name: 'Garlic' })).toBeChecked();
    expect(screen.getByRole('checkbox', { name: 'Chili' })).not.toBeChecked();

    // Without a `pressType` the name takes no press; only the box does. It reports `Chili` and not
    // 7, as no `onSelectItem` is given.
    fireEvent.press(screen.getByText('Chili'));
    expect(onSelectMultiItem).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('checkbox', { name: 'Chili' }));
    expect(onSelectMultiItem.mock.calls).toEqual([['Chili']]);

    fireEvent.press(screen.getByRole('button', { name: texts.saveButton }));
    expect(submitMultiSelect).toHaveBeenCalledTimes(1);
  });

  it('takes a press anywhere on the row, and the word of `isSelected` alone', () => {
    const onSelectItem = jest.fn();
    render(
      <SelectModal
        visible
        isMultiSelect
        pressType="row"
        values={[chili]}
        multiSelectOptions={[chili]}
        isSelected={() => false}
        onSelectItem={onSelectItem}
      />,
    );
    // `multiSelectOptions` holds the record, yet the box stays empty, because `isSelected`
    // overrules it.
    expect(screen.getByRole('checkbox')).not.toBeChecked();

    fireEvent.press(screen.getByText('Hot'));

    expect(onSelectItem.mock.calls).toEqual([[7]]);
  });
});

// Seven values leave the height open; the eighth fixes it at 400, half of the window's 800.
it.each([
  [7, undefined],
  [8, 400],
])('gives %i values on a window of 800 a height of %p', (count, height) => {
  jest.spyOn(windowSize, 'get').mockReturnValue({ width: 400, height: 800 });
  render(<SelectList values={Array.from({ length: count }, String)} />);
  expect(StyleSheet.flatten(screen.root.props.style).height).toBe(height);
});

/*
 * Renders the code window, the information window and the height measurer with a test theme, and
 * plays the user by firing events at them. No real layout takes place here, so the tests send
 * layout events themselves wherever a component waits for one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, StyleSheet, TextInput } from 'react-native';
import { texts } from '@/core/texts/texts';
import { loadTestTheme } from '@/theme/testTheme';
import { HeightMeasurer } from './HeightMeasurer';
import { InfoModal } from './InfoModal';
import { PromoCodeModal } from './PromoCodeModal';

beforeEach(() => loadTestTheme());

/**
 * The query gives null where there is no icon, instead of throwing, so a test can also expect its
 * absence.
 */
const closeIcon = () => screen.queryByRole('button', { name: texts.cancel });
const layout = (rectangle: object) => ({ nativeEvent: { layout: rectangle } });

describe('the code window', () => {
  // Both tests share these mocks and nothing in this file clears them, so each call count is
  // checked in one test only.
  const onRequestClose = jest.fn();
  const onChangePromoCode = jest.fn();
  const getPromoCode = jest.fn();
  // Without a `buttonText` the button goes by `texts.saveButton`, which is how the tests find it.
  const codeWindow = (promoCodeLoading = false) => (
    <PromoCodeModal
      promoCodeModalVisible
      modalTitle="Code"
      modalText=""
      {...{ onRequestClose, onChangePromoCode, getPromoCode, promoCodeLoading }}
    />
  );

  it('has its close icon on its corner as soon as it knows where it lies', () => {
    render(codeWindow());
    expect(closeIcon()).toBeNull();

    const box = screen.getByRole('button', { name: texts.saveButton }).parent!;
    // The event climbs from here to the window's `onLayout`. Both offsets come from a title
    // padding of 12: left is 30 + 300 - 2 * 12 = 306, top is 200 - (12 + 8) = 180.
    fireEvent(box, 'layout', layout({ x: 30, y: 200, width: 300, height: 250 }));

    // The phones' default is iOS in tests: 24 in from the right, 20 up.
    expect(StyleSheet.flatten(closeIcon()!.props.style)).toMatchObject({ left: 306, top: 180 });
    fireEvent.press(closeIcon()!);
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });

  it('hands on what is typed and submitted, but no second submit', () => {
    render(codeWindow());
    fireEvent.changeText(screen.UNSAFE_getByType(TextInput), 'AB');
    fireEvent.press(screen.getByRole('button', { name: texts.saveButton }));
    expect(onChangePromoCode).toHaveBeenCalledWith('AB');
    expect(getPromoCode).toHaveBeenCalledTimes(1);

    // While the code is loading, the button no longer goes by its name, so there is nothing left
    // to press.
    screen.rerender(codeWindow(true));
    expect(screen.queryByRole('button', { name: texts.saveButton })).toBeNull();
  });
});

it('closes the information window in three ways, and shows a new text at once', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  render(<InfoModal visible modalTitle="Gates" modalText="Open at 5" onCloseIconPress={first} />);
  // Only the callback differs, which the memo's comparison ignores. The window keeps the first
  // one, and all three presses below reach it.
  screen.rerender(<InfoModal visible modalTitle="Gates" modalText="Open at 5" onCloseIconPress={second} />);

  fireEvent.press(closeIcon()!);
  fireEvent.press(screen.getByRole('button', { name: texts.gotIt }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([3, 0]);

  // A changed text does get past the comparison.
  screen.rerender(<InfoModal visible modalTitle="Gates" modalText="Open at 6" onCloseIconPress={second} />);
  expect(screen.getByText('Open at 6')).toBeOnTheScreen();
});

it('measures a height only where there is one', () => {
  const onHeightDefined = jest.fn();
  render(<HeightMeasurer onHeightDefined={onHeightDefined} />);
  const box = screen.root;

  // Only the first event has a height. The second has an empty layout and the third no
  // `nativeEvent` at all; neither may throw or be told.
  fireEvent(box, 'layout', layout({ height: 80 }));
  fireEvent(box, 'layout', layout({}));
  fireEvent(box, 'layout', {});

  expect(onHeightDefined.mock.calls).toEqual([[80]]);
});

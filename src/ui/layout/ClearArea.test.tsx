/*
 * Follows the bottom padding of `ClearArea` while the keyboard comes and goes, with a system inset
 * of 34 and a keyboard of 300.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ClearArea } from './ClearArea';

afterEach(() => jest.restoreAllMocks());

// On iOS the foot is the larger of 34 and 300. On Android the inset comes on top of the reported
// height: 300 + 34 = 334.
it.each([
  ['ios', 'keyboardWillShow', 'keyboardWillHide', 300],
  ['android', 'keyboardDidShow', 'keyboardDidHide', 334],
] as const)("ends above the system's foot or the keyboard on %s", (system, shows, hides, covered) => {
  jest.replaceProperty(Platform, 'OS', system);
  const tell = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } }));
  const expectFoot = (paddingBottom: number) =>
    expect(screen.toJSON()).toMatchObject({ props: { style: { paddingBottom } } });

  render(
    <SafeAreaInsetsContext value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <ClearArea>{null}</ClearArea>
    </SafeAreaInsetsContext>,
  );
  expectFoot(34);
  tell(shows);
  expectFoot(covered);
  tell(hides);
  expectFoot(34);
});

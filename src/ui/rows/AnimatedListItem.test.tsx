/*
 * Presses the title and then the icon of a row for each action type and compares the whole list of
 * callbacks that ran, so a press that fires twice or reaches both handlers fails too.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { loadTestTheme } from '@/theme/testTheme';
import { Text } from '../Text';
import { AnimatedListItem, type AnimatedListItemProps } from './AnimatedListItem';

beforeEach(() => {
  // The row starts a delayed slide when it mounts; fake timers keep it off the real clock.
  jest.useFakeTimers();
  loadTestTheme();
});
afterEach(() => jest.useRealTimers());

it.each<[AnimatedListItemProps['actionType'], string, string[]]>([
  ['WIDE', 'title', ['onPress']],
  ['WIDE', 'icon', ['onPress']],
  ['NARROW', 'title', []],
  ['NARROW', 'icon', ['onPress']],
  ['DOUBLED', 'title', ['onDataPress']],
  ['DOUBLED', 'icon', ['onPress']],
])('a %s row whose %s is pressed calls %j', async (actionType, part, expected) => {
  const called: string[] = [];
  render(
    <AnimatedListItem
      actionType={actionType}
      titleText="title"
      actionIcon={<Text>icon</Text>}
      onPress={() => called.push('onPress')}
      onDataPress={() => called.push('onDataPress')}
    />,
  );
  await userEvent.press(screen.getByText(part));
  expect(called).toEqual(expected);
});

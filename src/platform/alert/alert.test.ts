/*
 * Holds the phone's, the browser's and the fake's alerts to the same rules of turn and answer,
 * then checks the phone's wait for the app to come to the front. Each showAlert has one queue for
 * the whole file, so an alert left unanswered holds up those of later tests.
 */
import { Alert } from 'react-native';
import { fakeAppState } from '../appState/appState.fake';
import { showAlert as showOnPhone } from './alert';
import { fakeAlert, showAlert as showFake } from './alert.fake';
import { showAlert as showInBrowser, shownAlert } from './alert.web';
import type { ShownAlert } from './alertQueue';

jest.mock('../appState/appState', () => require('../appState/appState.fake'));
beforeAll(() => void jest.spyOn(Alert, 'alert').mockImplementation(() => {}));

/** The alert on a phone, with what its guest can do. */
function shownOnPhone(): Pick<ShownAlert, 'title' | 'answer'> | null {
  // The newest dialog only: answering it may present the next, so shown() has to be called again
  // after each answer.
  const [title, , buttons, options] = jest.mocked(Alert.alert).mock.lastCall!;
  return {
    title,
    answer: button => {
      if (button) buttons?.find(({ text }) => text === button.text)?.onPress?.();
      // Android reports a closed dialog after a pressed button as well.
      options?.onDismiss?.();
    },
  };
}

describe.each([
  ['phone', showOnPhone, shownOnPhone],
  ['browser', showInBrowser, shownAlert.get],
  ['fake', showFake, () => fakeAlert.shown],
] as const)('alerts on the %s', (_, showAlert, shown) => {
  it('come one after the other, and each gets one answer', () => {
    const answers: string[] = [];
    const answer = (text: string) => ({ text, onPress: () => void answers.push(text) });
    const [yes, no, ok] = [answer('Yes'), { ...answer('No'), style: 'cancel' as const }, answer('OK')];

    showAlert('Pay?', '', [yes, no]);
    showAlert('Leave?', '', [yes, no]);
    showAlert('Sold out', '', [ok]);
    showAlert('Already saved', '', [yes, answer('Show')]);

    const first = shown()!;
    expect(first.title).toBe('Pay?');
    first.answer(yes);
    // By now "Leave?" heads the queue, so this second answer must neither count nor close that
    // one.
    first.answer(yes);
    expect(answers).toEqual(['Yes']);

    expect(shown()?.title).toBe('Leave?');
    shown()?.answer();
    expect(shown()?.title).toBe('Sold out');
    shown()?.answer();
    expect(shown()?.title).toBe('Already saved');
    // Two buttons and no cancel: it closes without adding an answer, whereas "Leave?" gave No and
    // "Sold out" its only button.
    shown()?.answer();
    expect(answers).toEqual(['Yes', 'No', 'OK']);
  });
});

it('wait on a phone until the app is in front', () => {
  const titles = () => jest.mocked(Alert.alert).mock.calls.map(([title]) => title);
  jest.mocked(Alert.alert).mockClear();
  fakeAppState.set('background');
  showOnPhone('Build settings');
  showOnPhone('Sold out');
  expect(titles()).toEqual([]);
  fakeAppState.set('active');
  shownOnPhone()!.answer();
  // Leaving and coming back must not show either alert a second time.
  fakeAppState.set('inactive');
  fakeAppState.set('active');
  expect(titles()).toEqual(['Build settings', 'Sold out']);
});

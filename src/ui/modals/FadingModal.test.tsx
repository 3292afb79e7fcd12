import { render } from '@testing-library/react-native';
import { backButton, pressBack } from '@/platform/backButton/backButton.fake';
import { FadingModal } from './FadingModal';

jest.mock('@/platform/backButton/backButton', () => require('@/platform/backButton/backButton.fake'));

it('gives Back to the window in front, and never past one that stays open', () => {
  const heard: string[] = [];
  const leavePage = backButton.onPress(() => heard.push('page') > 0);
  const windows = (lower: boolean, upper: boolean, closable = true) => (
    <FadingModal visible={lower} backdrop={null} onRequestClose={() => heard.push('lower')}>
      <FadingModal
        visible={upper}
        backdrop={null}
        onRequestClose={closable ? () => heard.push('upper') : undefined}
      >
        {null}
      </FadingModal>
    </FadingModal>
  );

  const { rerender } = render(windows(true, true));
  pressBack();
  for (const next of [windows(true, true, false), windows(true, false), windows(false, false)]) {
    rerender(next);
    pressBack();
  }
  leavePage();
  expect(heard).toEqual(['upper', 'lower', 'page']);
});

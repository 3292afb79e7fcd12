import { act, render, screen } from '@testing-library/react-native';
import { startupOverrides } from '@/app/start/startupOverrides';
import { MemberCardFront } from './MemberCardFront';

const front = (endDateString: string) => (
  <MemberCardFront
    profile={{ firstName: 'Vilja', membership: { id: 'm', memberLevel: 30, endDateString } }}
  />
);
const isShown = () => screen.queryByText(/VILJA/) !== null;
const tick = () => act(() => jest.advanceTimersByTime(6000));

it('goes as its end date begins in local time, and is back as soon as it is renewed', () => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  jest.useFakeTimers({ now: new Date(2024, 4, 30, 23, 59, 50) });
  render(front('2024-05-31'));
  tick();
  expect(isShown()).toBe(true);
  tick();
  expect(isShown()).toBe(false);

  screen.rerender(front('2024-06-30'));
  expect(isShown()).toBe(true);
  tick();
  expect(screen.getByText('30.06.2024')).toBeTruthy();
  jest.useRealTimers();
});

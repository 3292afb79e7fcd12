import { act, render, screen } from '@testing-library/react-native';
import { startupOverrides } from '@/app/start/startupOverrides';
import { texts } from '@/core/texts/texts';
import { OpenCloseIndicator } from './OpenCloseIndicator';

it('says that a place has closed within a minute', () => {
  startupOverrides();
  // A Monday.
  jest.useFakeTimers({ now: new Date('2024-03-04T16:59:30Z') });
  const monday = { weekdayName: 'monday', hours: 9, minutes: 0, durationMinutes: 480, open: true } as const;
  const openingHours = { periods: [monday], exceptions: [], openByDefault: false };
  render(<OpenCloseIndicator pageType="venueListItem" openingHours={openingHours as never} />);
  expect(screen.getByText(texts.venueOpened.toUpperCase())).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText(texts.venueClosed.toUpperCase())).toBeOnTheScreen();
  jest.useRealTimers();
});

/*
 * Tests the analytics services as they are when the native packages are linked. The packages are
 * mocks that record calls, and the registry is made to say that both are there. One test follows
 * the parameters through the filter to each service, the other lets both services fail.
 */
import { TurboModuleRegistry } from 'react-native';
import { analyticsServices, loggedEvents } from '../../analyticsServices/analyticsServices';

/**
 * The names begin with `mock` because Jest lifts the `jest.mock` calls above them and lets a
 * factory use only such names.
 */
const mockFirebase = { logEvent: jest.fn(), setUserId: jest.fn() };
const mockFacebook = { logEvent: jest.fn() };
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => mockFirebase }));
jest.mock('react-native-fbsdk-next', () => ({ AppEventsLogger: mockFacebook }));

beforeAll(() => {
  const linked = ['NativeRNFBTurboApp', 'FBAppEventsLogger'];
  jest.spyOn(TurboModuleRegistry, 'get').mockImplementation(name => (linked.includes(name) ? {} : null));
});

it('tells the linked services what says something, and Facebook only texts and numbers', () => {
  const params = { name: 'a', count: 0, starred: false, none: null, lost: undefined, blank: '', odd: NaN };
  analyticsServices.firebase.logEvent('star_event', params);
  analyticsServices.facebook.logEvent('star_event', params);
  analyticsServices.firebase.setUserId('guest-1');

  // Strict, because a key left in with the value undefined would pass `toEqual`.
  expect(mockFirebase.logEvent.mock.lastCall).toStrictEqual([
    'star_event',
    { name: 'a', count: 0, starred: false },
  ]);
  expect(mockFacebook.logEvent.mock.lastCall).toStrictEqual([
    'star_event',
    { name: 'a', count: 0, starred: 'false' },
  ]);
  expect(mockFirebase.setUserId).toHaveBeenCalledWith('guest-1');
  expect(loggedEvents).toEqual([]);
});

it('reports a service that throws or fails later, and disturbs nobody', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  mockFirebase.logEvent.mockRejectedValueOnce(new Error('later'));
  mockFacebook.logEvent.mockImplementationOnce(() => {
    throw new Error('at once');
  });
  analyticsServices.firebase.logEvent('sign_out');
  analyticsServices.facebook.logEvent('sign_out');
  // A throw and a rejection both reach the log through a promise's `catch`, so the test lets those
  // run before it counts.
  await new Promise(resolve => setTimeout(resolve));
  expect(reported).toHaveBeenCalledTimes(2);
});

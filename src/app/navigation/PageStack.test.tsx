/*
 * Drives a real `PageStack` through its navigator and checks the order of focus calls, mounts and
 * unmounts. The test page and the callbacks write to one shared `log`, which `go` empties before a
 * move and returns after the timers have run. Fake timers stand for the transitions. The browser
 * test runs these same cases with the other cards, so an expectation here has to hold for both.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { Text } from '@/ui/Text';
import { PageStack } from './PageStack';

/** The stack knows no page: any title will do. */
const route = (title: string) => ({ title, index: 0 }) as RouteRecord;
let log: string[];
let navigator: Navigator;

function Page({ title }: { title: string }) {
  useEffect(() => {
    log.push(`mount ${title}`);
    return () => void log.push(`unmount ${title}`);
  }, [title]);
  return <Text>{title}</Text>;
}

/**
 * Longer than the timers of both kinds of cards, 600 and 200 milliseconds, so a move is over when
 * this returns.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

/**
 * The log is replaced, not added to, so an expectation sees the entries of the last move alone.
 */
async function go(move: () => void) {
  log = [];
  act(move);
  await settle();
  return log;
}

beforeEach(async () => {
  jest.useFakeTimers();
  log = [];
  render(
    <PageStack
      firstRoute={route('Loading')}
      renderPage={({ title, navTitle }) => <Page title={navTitle ?? title} />}
      beforePush={wanted => (wanted.title === route('Secret').title ? route('Gate') : wanted)}
      onWillFocus={({ title }) => log.push(`will ${title}`)}
      onDidFocus={({ title }) => log.push(`did ${title}`)}
      onNavigator={given => (navigator = given)}
    />,
  );
  // The first page has to come to rest here, or its entries would mix with those of the first
  // move.
  await settle();
});
afterEach(() => jest.useRealTimers());

it('announces the first page and every page that gets the focus', async () => {
  // The mount comes first here because a child's effects run before those of `PageStack`, which
  // announces the first page in an effect.
  expect(log).toEqual(['mount Loading', 'will Loading', 'did Loading']);
  expect(await go(() => navigator.resetTo(route('Home')))).toEqual(
    expect.arrayContaining(['will Home', 'did Home', 'mount Home', 'unmount Loading']),
  );
  // A later page is announced before the stack is shown, so the order is the other way round.
  expect(log.indexOf('will Home')).toBeLessThan(log.indexOf('mount Home'));
  // The end of a transition may be reported twice, by the library and by the timer, but a page is
  // announced once.
  expect(log.filter(entry => entry.startsWith('did'))).toEqual(['did Home']);
});

it('keeps the pages below mounted and the same page several times', async () => {
  const event = route('Event');
  await go(() => navigator.push(event));
  // Both routes have the title "Event"; the heading tells their pages apart in the log.
  await go(() => navigator.push({ ...event, navTitle: 'Second' }));
  expect(navigator.getCurrentRoutes().map(({ title }) => title)).toEqual(['Loading', 'Event', 'Event']);
  // The very same object, not a copy: routes are changed in place, so a copy would miss later
  // changes.
  expect(navigator.getCurrentRoutes()[1]).toBe(event);
  expect(screen.getByText('Loading', { includeHiddenElements: true })).toBeTruthy();

  expect(await go(() => navigator.popToRoute(event))).toEqual(
    expect.arrayContaining(['will Event', 'unmount Second', 'did Event']),
  );
  expect(log).not.toContain('unmount Event');
});

it('mounts a page anew on replace, and puts a page below the top before going back to it', async () => {
  await go(() => navigator.push(route('A')));
  expect(await go(() => navigator.replace(route('A')))).toEqual(
    expect.arrayContaining(['mount A', 'unmount A', 'did A']),
  );
  await go(() => navigator.push(route('B')));
  // From Loading, A, B the page A gives way to C and B goes, which leaves Loading, C.
  await go(() => navigator.replacePreviousAndPop(route('C')));
  expect(navigator.getCurrentRoutes().map(({ title }) => title)).toEqual(['Loading', 'C']);
  await go(() => navigator.immediatelyResetRouteStack([route('D'), route('E')]));
  expect(navigator.getCurrentRoutes().map(({ title }) => title)).toEqual(['D', 'E']);
  expect(log).toContain('did E');
});

it('sends only a push through the gate, and never empties the stack', async () => {
  await go(() => navigator.push(route('Secret')));
  expect(navigator.getCurrentRoutes().map(({ title }) => title)).toEqual(['Loading', 'Gate']);
  // Only `push` asks `beforePush`, so this route is taken as it is.
  await go(() => navigator.replace(route('Secret')));
  // Five is more than the stack holds, and the bottom page still stays.
  await go(() => navigator.popN(5));
  expect(navigator.getCurrentRoutes().map(({ title }) => title)).toEqual(['Loading']);
});

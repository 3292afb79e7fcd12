import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import type { EventRecord } from '@/api/records';
import { settle, startOfflineApp } from '@/app/testOfflineApp';
import { config } from '@/core/config/config';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator, ScreenProps } from '@/core/navigation/Navigator';
import { setRoute } from '@/core/navigation/routerReducer';
import { testRoute } from '@/core/navigation/testRoute';
import { setAppState } from '@/core/session/appSettingsReducer';
import { answer, begin } from '@/core/state/testStore';
import { texts } from '@/core/texts/texts';
import { setCurrentEvent } from '@/features/dataSource/state/mainReducer';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import { factsLine, twoDigits } from '../rules/playerTexts';
import { getLineupsData, loadOpeningGoal, setTeamPage } from '../state/matchdayActions';
import { OpeningGoal } from './OpeningGoal';
import { PlayersLineUp } from './PlayersLineUp';
import { PlayersSlider } from './PlayersSlider';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));
// Each drawing of a player's row, and of the minute or the second, calls one of these once.
jest.mock('../rules/playerTexts', () => {
  const real = jest.requireActual('../rules/playerTexts');
  return { ...real, factsLine: jest.fn(real.factsLine), twoDigits: jest.fn(real.twoDigits) };
});

const HOUR = 3600_000;
const CONTEST = 'GET /events/match/openinggoal';
const LINEUPS = 'GET /events/match/lineups';
const players = ['Aho', 'Elo', 'Oja'].map(name => ({ id: name, name, teamId: 'home', line: 1, role: 'KH' }));

let app: ReturnType<typeof startOfflineApp>;
const replace = jest.fn();
const toasts = () => shownToasts.splice(0).map(({ text }) => text);
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => (fireEvent.press(screen.getByRole('button', { name })), wait());
const turn = (name: string) =>
  fireEvent(screen.getByRole('slider', { name }), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

async function open<Title extends RouteTitle>(
  title: Title,
  Page: ComponentType<ScreenProps<Title>>,
  params = {},
) {
  const route = testRoute(title, params);
  const navigator: Partial<Navigator> = { getCurrentRoutes: () => [route], replace };
  app.store.dispatch(setRoute(route));
  await settle();
  render(
    <Provider store={app.store}>
      <Page {...({ route, navigator } as ScreenProps<Title>)} />
    </Provider>,
  );
  await wait();
}

beforeEach(async () => {
  jest.useFakeTimers();
  app = startOfflineApp();
  await app.signIn();
  app.store.dispatch(setCurrentEvent({ id: 'match', startTime: Date.now() + HOUR } as EventRecord));
  replace.mockClear();
  toasts();
});
afterEach(() => jest.useRealTimers());

describe('the contest page', () => {
  beforeEach(async () => {
    app.replies[CONTEST] = { players, guess: { minutes: 7, seconds: 42, playerId: 'Elo' } };
    app.store.dispatch(loadOpeningGoal('match'));
    await open('OpeningGoal', OpeningGoal, { selectedFeature: { name: 'Contest' } });
    app.takeLines();
  });

  it('redraws one number and no player when a wheel turns', () => {
    jest.clearAllMocks();
    turn('min');
    expect(jest.mocked(twoDigits).mock.calls).toEqual([[8]]);
    expect(factsLine).not.toHaveBeenCalled();

    fireEvent.press(screen.getByRole('checkbox', { name: 'Aho' }));
    expect(factsLine).toHaveBeenCalledTimes(2);
  });

  it('keeps the choice when a save is refused or never answered, and saves it at the next try', async () => {
    const online = global.fetch;
    turn('sec');
    for (const reply of [Promise.resolve({ status: 400, json: async () => ({}) }), new Promise(() => {})]) {
      global.fetch = () => reply as Promise<Response>;
      await press('Tallenna');
      await wait(config.fetchTimeout);
      expect([fakeAlert.shown?.title, toasts()]).toEqual(['Tallennus epäonnistui', []]);
      fakeAlert.press('OK');
    }

    global.fetch = online;
    const guess = { minutes: 7, seconds: 43, playerId: 'Elo' };
    app.replies['PUT /events/match/goalmaker'] = guess;
    await press('Tallenna');
    expect(JSON.parse(String(app.sent.at(-1)?.body))).toEqual({ ...guess, teamId: 'home' });
    expect([toasts(), replace.mock.calls.length]).toEqual([[texts.goalSettingsSaved], 1]);
  });

  it.each([
    ['the app comes back to the front', () => act(() => void app.store.dispatch(setAppState('active'))), []],
    ['the guest saves', () => press('Tallenna'), [expect.stringMatching(/on sulkeutunut/)]],
  ])('closes after a start that its timer slept through, when %s', async (_, happen, told) => {
    act(() => void app.store.dispatch(setAppState('background')));
    jest.setSystemTime(Date.now() + HOUR);
    await wait();
    expect(replace).not.toHaveBeenCalled();
    await happen();
    await wait();
    expect(replace.mock.calls).toMatchObject([[{ title: 'OpeningGoalPreview' }]]);
    expect([toasts(), app.takeLines().filter(line => line.startsWith('PUT'))]).toEqual([told, []]);
  });
});

describe('the cards', () => {
  it.each([
    ['loads', new Promise(() => {})],
    ['has failed', undefined],
  ])('show the players that they were handed while the contest %s', async (_, reply) => {
    app.replies[CONTEST] = reply;
    app.store.dispatch(loadOpeningGoal('match'));
    await open('PlayersSlider', PlayersSlider, { players, page: '9' });
    expect(screen.getByRole('slider')).toHaveAccessibilityValue({ now: 2, text: /Oja/ });
  });

  it('of the contest recover from a failed load, also to no players', async () => {
    app.store.dispatch(loadOpeningGoal('match'));
    await open('PlayersSlider', PlayersSlider, { page: 0 });
    app.replies[CONTEST] = { players: null };
    await press('Yritä uudelleen');
    expect(screen.queryByText(texts.loadOpeningGoalError)).toBeNull();
  });
});

describe('the lineups', () => {
  const homeTeam = { id: 'home', teamName: 'Home' };

  it.each([
    [{ players: null, homeTeam, awayTeam: null }, 'lineupsDataIsNotAvailiable'],
    [{ players, homeTeam: null, awayTeam: null }, 'loadDataError'],
  ] as const)('take null as empty in %j', async (reply, text) => {
    app.replies[LINEUPS] = reply;
    app.store.dispatch(getLineupsData('match'));
    await open('PlayersLineUp', PlayersLineUp);
    expect(screen.getByText(texts[text])).toBeTruthy();
  });

  it('are those of the event last asked for, on the nearest page that there is', async () => {
    const earlier = getLineupsData('earlier');
    app.replies[LINEUPS] = { players, homeTeam };
    [setTeamPage(1), begin(earlier), getLineupsData('match')].forEach(app.store.dispatch);
    await open('PlayersLineUp', PlayersLineUp);
    act(() => void app.store.dispatch(answer(earlier, { homeTeam: { teamName: 'Late' } })));
    expect(screen.getByRole('tab', { name: 'Home', selected: true })).toBeTruthy();
    // All three are centres of one line.
    expect(screen.getAllByText(/Aho|Elo|Oja/)).toHaveLength(1);
  });
});

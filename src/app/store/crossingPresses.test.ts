import type { AppAction } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { setUserLanguage, updateUserProfileData } from '@/features/account/state/userActions';
import { selectProfileCopy } from '@/features/account/state/userSelectors';
import { setEvents, starEvent } from '@/features/events/state/eventsActions';
import { loadOpeningGoal, setPlayer } from '@/features/matchday/state/matchdayActions';
import { buyMembership } from '@/features/membership/state/membershipActions';
import { getUserActiveOrders, submitRating } from '@/features/orders/state/orderActions';
import { selectOrder } from '@/features/orders/state/orderSelectors';
import { consumeTicket, saveTicket, setTickets } from '@/features/tickets/state/ticketActions';
import { selectTickets } from '@/features/tickets/state/ticketsSelectors';
import { setVenues, starVenue } from '@/features/venues/state/venuesActions';
import { settle, startOfflineApp, testGuest } from '../testOfflineApp';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.useFakeTimers();

type Crossing = [string, AppAction[], AppAction[], object[], (state: RootState) => unknown, unknown];

const gold = { id: 'gold' };
const [seasonTicket, ticket] = ['a', 'b'].map(id => ({ id, consumed: false }));
const profiles = (state: RootState) => [selectUserProfile(state), selectProfileCopy(state)];

it.each<Crossing>([
  [
    'a star of an event, taken off again',
    [setEvents([{ id: 'match' }] as never)],
    [starEvent('match', true), starEvent('match', false)],
    [true, false].map(starred => ({ eventId: 'match', starred })),
    state => state.eventsReducer.get('allEvents').first()?.starred,
    false,
  ],
  [
    'a star of a venue, taken off again',
    [setVenues([{ id: 'arena' }] as never)],
    [starVenue('arena', true), starVenue('arena', false)],
    [true, false].map(starred => ({ venueId: 'arena', starred })),
    state => state.venuesReducer.get('allVenues').first()?.starred,
    false,
  ],
  [
    'two faces for an order',
    [getUserActiveOrders([{ id: 'beer' }] as never)],
    [submitRating(2, 'beer'), submitRating(4, 'beer')],
    [{ rating: 2 }, { rating: 4 }],
    state => selectOrder(state, 'beer')?.userRating,
    4,
  ],
  [
    'two guesses',
    [loadOpeningGoal('match')],
    [setPlayer('match', { playerId: 'a' } as never), setPlayer('match', { playerId: 'b' } as never)],
    [{ playerId: 'a' }, { playerId: 'b' }],
    state => state.goalReducer.get('guess')?.playerId,
    'b',
  ],
  [
    'two saved profiles',
    [],
    [updateUserProfileData({ firstName: 'A' }), updateUserProfileData({ firstName: 'B' })],
    ['A', 'B'].map(firstName => ({ ...testGuest, firstName })),
    state => state.user.profile.firstName,
    'B',
  ],
  [
    'a membership, and a name saved since',
    [],
    [buyMembership({} as never), updateUserProfileData({ firstName: 'B' })],
    [{ profile: { ...testGuest, firstName: 'A', membership: gold } }, { ...testGuest, firstName: 'B' }],
    state => profiles(state).map(({ firstName }) => firstName),
    ['B', 'B'],
  ],
  [
    'a ticket renamed, and another one used since',
    [setTickets([seasonTicket, ticket] as never)],
    [saveTicket({ ticketCode: 'A', name: 'Sun' }, 'PUT'), consumeTicket('b')],
    [[seasonTicket, ticket], { ...ticket, consumed: true }],
    state => selectTickets(state).map(({ consumed }) => consumed),
    [false, true],
  ],
  ...[updateUserProfileData({}), setUserLanguage({ language: 'fi' })].map(
    save =>
      [
        `${save.type}, and a membership bought since`,
        [],
        [save, buyMembership({} as never)],
        [testGuest, { profile: { ...testGuest, membership: gold } }],
        (state: RootState) => profiles(state).map(({ membership }) => membership),
        [gold, gold],
      ] as Crossing,
  ),
])(
  'keeps the newest press when the answers cross: %s',
  async (_, before, presses, replies, select, expected) => {
    const { store, signIn } = startOfflineApp();
    await signIn();
    before.forEach(store.dispatch);
    await settle();
    const answers: (() => void)[] = [];
    global.fetch = () =>
      new Promise(resolve => {
        const reply = replies[answers.length];
        answers.push(() => resolve({ status: 200, json: async () => reply } as Response));
      });
    presses.forEach(store.dispatch);
    for (const answer of answers.reverse()) {
      answer();
      await settle();
      expect(select(store.getState())).toEqual(expected);
    }
  },
);

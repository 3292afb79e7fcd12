import type { TicketRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { reloadApp } from '@/core/navigation/uiReducer';
import { isBehind } from '@/core/requests/isBehind';
import type { AppStore } from '@/core/state/hooks';
import { RequestStatus } from '@/core/state/outcomes/requestStatus';
import { fakeStorage } from '@/platform/storage/storage.fake';
import * as actions from './state/ticketActions';
import { selectTickets, selectTicketsRequest } from './state/ticketsSelectors';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const season: TicketRecord = { id: 's', ticketCode: 'S1', seasonTicket: true };
const single: TicketRecord = { id: 'o', ticketCode: 'O1', consumable: true };

let store: AppStore;
const fetchMock = jest.fn();
const answer = (body: unknown, status = 200) =>
  fetchMock.mockResolvedValue({ status, json: async () => body });
const settled = () => new Promise(resolve => setTimeout(resolve));
const tickets = () => selectTickets(store.getState());

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  global.fetch = fetchMock;
  fakeStorage.reset();
  store = createAppStore();
});

it('shows the tickets as they were seen last when the server is away', async () => {
  store.dispatch(actions.setTickets([season]));
  answer([season, single]);
  await store.dispatch(actions.getAllTickets(true));
  answer({ ...single, consumed: true });
  await store.dispatch(actions.consumeTicket('o'));
  const seen = [season, { ...single, consumed: true }];
  expect(tickets()).toEqual(seen);

  store.dispatch(reloadApp());
  expect(tickets()).toEqual([]);
  answer({}, 500);
  await store.dispatch(actions.getAllTickets());
  await settled();
  expect(tickets()).toEqual(seen);
  expect(selectTicketsRequest(store.getState()).status).toBe(RequestStatus.FAILURE);
});

it('shows the new name of a used ticket, which stays used though the answer is older than that', async () => {
  const used = { ...single, consumed: true, consumeTime: 1 };
  store.dispatch(actions.setTickets([used]));
  answer([{ ...single, name: 'Match' }]);
  await store.dispatch(actions.saveTicket({ ticketCode: 'O1', name: 'Match' }, 'PUT'));
  expect(tickets()).toEqual([{ ...used, name: 'Match' }]);
});

it('has the app catch up when neither the answer to a use nor the question after it has come', async () => {
  isBehind.set(false);
  store.dispatch(actions.setTickets([single]));
  answer({}, 500);
  await store.dispatch(actions.consumeTicket('o'));
  await settled();
  expect(isBehind.get()).toBe(true);
});

it.each([
  ['the copy', JSON.stringify([single]), [single]],
  ['what it has, without a copy', undefined, [season]],
  ['what it has, when the copy is damaged', '[{', [season]],
])('takes start data without tickets for no news: shows %s', async (_, copy, expected) => {
  store.dispatch(actions.setTickets([season]));
  fakeStorage.reset(copy ? { tickets: copy } : {});
  await store.dispatch(actions.setTickets());
  expect(tickets()).toEqual(expected);
});

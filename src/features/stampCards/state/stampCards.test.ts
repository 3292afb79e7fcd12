/*
 * Runs real actions through the slice's reducer and checks the resulting plain state. The case
 * covers single-card refreshes after a second page has been loaded, both seen and unseen by the
 * user.
 */
import type { StampCardRecord } from '@/api/records';
import type { AppAction } from '@/core/state/Actions';
import { plain } from '@/core/state/maps/plain';
import { RequestStatus } from '@/core/state/outcomes/requestStatus';
import { injectReducer } from '@/core/state/slice';
import { answer } from '@/core/state/testStore';
import { stampCards } from './stampCards';
import { getStampCardsPage, setStampCardsList, updateStampCard } from './stampCardsActions';

const reducer = injectReducer(stampCards.initial(), stampCards.handlers);
/**
 * Folds the actions over a fresh initial state, so no case inherits anything from another.
 */
const after = (...steps: AppAction[]) => plain(steps.reduce(reducer, stampCards.initial()));

const card = (id: string, stampCount = 0): StampCardRecord => ({ id, name: id, stampCount, maxCount: 10 });
const start = setStampCardsList({ items: [card('a'), card('b')], pageSize: 2, pageCount: 2 });
const nextPage = answer(getStampCardsPage(1), { items: [card('c')], pageSize: 2, pageCount: 2 });

// The card c sits on page 1 and is replaced in place, while the unlisted card must not enter the
// list. A push leaves the request status idle, yet its stamps are still taken in.
it.each([
  [true, RequestStatus.IDLE],
  [false, RequestStatus.SUCCESS],
])('takes new stamps on any page; asked for by a push message: %s', (byPushNotification, status) => {
  const update = (reply: StampCardRecord) => answer(updateStampCard(reply.id, byPushNotification), reply);
  const state = after(start, nextPage, update(card('unlisted', 1)), update(card('c', 3)));
  expect(state.stampCards).toEqual([card('a'), card('b'), card('c', 3)]);
  expect(state).toMatchObject({
    stampCardsPage: 1,
    stampCardsMaxPage: 2,
    updateStampCardRequest: { status },
  });
});

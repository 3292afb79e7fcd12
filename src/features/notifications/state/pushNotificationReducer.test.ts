import { reloadApp } from '@/core/navigation/uiReducer';
import { testStore } from '@/core/state/testStore';
import { addUserInteractionPn, removeUserInteractionPn, setUserRedirectPn } from './pushNotificationActions';
import { pushNotificationReducer, selectUserRedirectPn, type QueuedPush } from './pushNotificationReducer';

const push: QueuedPush = { userInteraction: false, data: { tavlero: { type: 'orderstatus', pnId: 'p1' } } };
const tapped = { ...push, userInteraction: true };

it('queues a tapped push, and then keeps it until its page is open', () => {
  const store = testStore({ pushNotificationReducer });
  const waiting = () => store.getState().pushNotificationReducer.get('appUserInteractionPn');
  store.dispatch(addUserInteractionPn(push));
  expect([waiting(), push.userInteraction]).toEqual([tapped, false]);
  store.dispatch(removeUserInteractionPn());
  expect(waiting()).toBeNull();

  store.dispatch(setUserRedirectPn(tapped));
  expect(selectUserRedirectPn(store.getState())).toEqual(tapped);
  store.dispatch(setUserRedirectPn());
  expect(selectUserRedirectPn(store.getState())).toBeNull();

  store.dispatch(setUserRedirectPn(tapped));
  store.dispatch(reloadApp());
  expect(selectUserRedirectPn(store.getState())).toBeNull();
});

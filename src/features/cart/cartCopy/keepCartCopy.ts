import { FirebaseDatabase } from '@/core/database/FirebaseDatabase';
import { noop } from '@/core/helpers/noop';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { selectProfileCopy } from '@/features/account/state/userSelectors';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { restoreUserSeatToEvent } from '@/features/seats/state/seatActions';
import { selectSeatSubmitted } from '@/features/seats/state/seatSelectors';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import { selectRunningPurchase } from '../purchase/purchaseSlice';
import { setSyncVersion, synchronizeCart } from '../state/cartActions';
import { hasNewChoice, hasNewTerms } from '../state/cartChanges';
import { selectCartLines, selectSyncByUser, selectSyncVersion } from '../state/cartSelectors';
import { copyListener } from './copyListener';
import { copyPlaceOf } from './copyPlaceOf';
import { cartStays } from './settleCopy';
import { getSyncedCart, getVersionId, type SyncedCart } from './SyncedCart';

/** Quick changes become one version. */
const SYNC_DELAY = 1000;

const isVerified = (state: RootState) => selectProfileCopy(state).emailVerifiedByUser === true;

/** Nothing changes the cart under a guest who is paying for it. */
const isBeingBought = (state: RootState) =>
  selectRunningPurchase(state)?.sourceId === getSelectedEntityId(state);

/** A cart that replaces its copy may lack the seat, which the copy still knows. */
function keepSeat({ dispatch, getState }: AppStore, copy: Partial<SyncedCart> | null) {
  const sourceId = getSelectedEntityId(getState());
  if (sourceId && !selectSeatSubmitted(getState())) dispatch(restoreUserSeatToEvent(sourceId, copy));
}

/**
 * Keeps a copy of the cart in the realtime database, and takes over what another device of the guest made
 * of it. A guest without a verified address has one device only: its cart is copied, and nothing taken over.
 */
export function keepCartCopy(store: AppStore) {
  const listener = copyListener(settle);
  let known = store.getState();
  /** The delay between a change of the cart and the version that holds it. */
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The id of the copy that holds what the guest has chosen; none since the last choice. */
  let savedIn: string | undefined;

  const stopTimer = () => clearTimeout(timer);
  const makeVersion = () => {
    stopTimer();
    store.dispatch(setSyncVersion(getVersionId()));
  };

  function write(state: RootState) {
    const place = copyPlaceOf(state);
    if (!place || (isVerified(state) && !listener.mayReplace(place))) return;
    savedIn = place.id;
    const copy = getSyncedCart(state) as unknown as DatabaseValue;
    FirebaseDatabase.setUserData(place.userId, place.route, copy).catch(noop);
  }

  function settle() {
    const state = store.getState();
    const news = isBeingBought(state) ? undefined : listener.takeNews();
    if (!news) return;
    const { copy, id, isFirst } = news;

    const cart = {
      hasLines: selectCartLines(state).length > 0,
      hasSeat: selectSeatSubmitted(state),
      isSaved: savedIn === id,
    };
    if (cartStays(copy, isFirst, cart)) {
      keepSeat(store, copy);
      return makeVersion();
    }
    if (copy && copy.syncVersion === selectSyncVersion(state)) return;
    store.dispatch(synchronizeCart(copy ?? undefined));
    stopTimer();
    savedIn = id;
  }

  const unsubscribe = store.subscribe(() => {
    const before = known;
    const now = store.getState();
    known = now;
    if (before === now) return;
    const hasNewVersion = selectSyncVersion(before) !== selectSyncVersion(now);
    const isNewChoice = hasNewChoice(before, now);
    if (!hasNewVersion && (isNewChoice || hasNewTerms(before, now))) {
      if (isNewChoice) savedIn = undefined;
      stopTimer();
      const guestIsHere = watchSession(store.getState);
      timer = setTimeout(() => guestIsHere() && makeVersion(), SYNC_DELAY);
    }
    if (hasNewVersion && selectSyncByUser(now)) {
      stopTimer();
      write(now);
    }
    listener.listenTo(isVerified(now) ? copyPlaceOf(now) : undefined);
    settle();
  });

  return () => {
    unsubscribe();
    stopTimer();
    listener.listenTo(undefined);
  };
}

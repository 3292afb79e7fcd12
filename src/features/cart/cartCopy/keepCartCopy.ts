import { is, type List } from 'immutable';
import { DB_ROUTES, FirebaseDatabase } from '@/core/database/FirebaseDatabase';
import { getRandomId } from '@/core/helpers/getRandomId';
import { noop } from '@/core/helpers/noop';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { restoreUserSeatToEvent } from '@/features/seats/state/seatActions';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import { selectRunningPurchase } from '../purchase/purchaseSlice';
import { setPromoCodeDiscount, setSyncVersion, synchronizeCart } from '../state/cartActions';
import type { CartLine } from '../state/CartFields';
import { selectCartLines, selectPromoCode, selectPromoCodeDiscount } from '../state/cartSelectors';
import { cartCopyOf } from './readCartCopy';
import { getSyncedCart, type SyncedCart } from './SyncedCart';

/** Quick changes become one version. */
const SYNC_DELAY = 1000;

export const getVersionId = () => `cart_${getRandomId()}`;

const copiedFields = [
  'deliveryTimeId',
  'restrictions',
  'promoCodeDiscount',
  'promoCode',
  'selectedCreditCard',
] as const;

const chosen = ['id', 'subId', 'count', 'selectedOption'] as const;

/** Each device takes the prices from its shop. Were they a change, two that disagree would never come to rest. */
function hasNewLines(before: RootState, now: RootState) {
  const [old, lines] = [before, now].map(state => state.cartReducer.get('userCartProducts')) as [
    Lines,
    Lines,
  ];
  if (old === lines) return false;
  return (
    old.size !== lines.size ||
    lines.some((line, at) => chosen.some(name => line[name] !== old.get(at)![name]))
  );
}

const isLocalChange = (before: RootState, now: RootState) =>
  before.cartReducer.get('syncVersion') === now.cartReducer.get('syncVersion') &&
  (hasNewLines(before, now) ||
    copiedFields.some(name => !is(before.cartReducer.get(name), now.cartReducer.get(name))) ||
    !is(before.seatReducer.get('submittedRoute'), now.seatReducer.get('submittedRoute')));

const isVerified = (state: RootState) => state.userReducer.get('profile').get('emailVerifiedByUser') === true;

/** One copy a guest and event or venue. Without a known guest there is none. */
function copyOf(state: RootState) {
  const userId = state.userReducer.get('profile').get('id');
  const sourceId = getSelectedEntityId(state);
  if (typeof userId !== 'string' || !userId || !sourceId) return undefined;
  return { userId, route: `${DB_ROUTES.user.shoppingCart}/${sourceId}`, id: `${userId}/${sourceId}` };
}

/** Nothing changes the cart under a guest who is paying for it. */
const isBeingBought = (state: RootState) =>
  selectRunningPurchase(state)?.sourceId === getSelectedEntityId(state);

type Lines = List<CartLine>;
type Listening = {
  id: string;
  answered: boolean;
  /** The guest changed the cart's lines before that, as when the database is out of reach. */
  shopped?: boolean;
  /** An answer has reached the cart. */
  received?: boolean;
  /** The newest copy that came during a purchase. */
  held?: { value: Partial<SyncedCart> | null };
  stop: () => void;
};

/**
 * Keeps a copy of the cart in the realtime database, and takes over what another device of the guest made
 * of it. A guest without a verified address has one device only: its cart is copied, and nothing taken over.
 */
export function keepCartCopy(store: AppStore) {
  let known = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let listening: Listening | undefined;
  /** The copy that holds the cart as it was at its last version. */
  let savedIn: string | undefined;

  const stopTimer = () => {
    clearTimeout(timer);
    timer = undefined;
  };
  const makeVersion = () => {
    stopTimer();
    store.dispatch(setSyncVersion(getVersionId()));
  };

  function write(state: RootState) {
    const copy = copyOf(state);
    // A copy that wasn't read yet may hold the cart of another device.
    const isKnown = !isVerified(state) || (listening?.id === copy?.id && listening?.answered);
    if (!copy || !isKnown) return;
    savedIn = copy.id;
    if (listening) listening.held = undefined;
    FirebaseDatabase.setUserData(
      copy.userId,
      copy.route,
      getSyncedCart(state) as unknown as DatabaseValue,
    ).catch(noop);
  }

  function takeOver(copy: Partial<SyncedCart> | undefined) {
    store.dispatch(synchronizeCart(copy));
    stopTimer();
  }

  /** What the guest chose here and no copy holds yet: products, or a seat. */
  function holdsUnsavedChoices(state: RootState, id: string) {
    const cart = state.cartReducer;
    const hasProducts =
      cart.get('restrictions').get('eventId') === getSelectedEntityId(state) &&
      !cart.get('userCartProducts').isEmpty();
    return (hasProducts || state.seatReducer.get('seatSubmitted')) && (timer !== undefined || savedIn !== id);
  }

  function receive(value: Partial<SyncedCart> | null, id: string) {
    const state = store.getState();
    if (value) {
      savedIn = id;
      if (value.syncVersion !== state.cartReducer.get('syncVersion')) takeOver(value);
    } else if (!holdsUnsavedChoices(state, id)) {
      takeOver(undefined);
    } else if (!timer) {
      makeVersion();
    }
  }

  /** A cart that was filled while the database was silent is newer than its copy, which may still know the seat. */
  function overrule(copy: Partial<SyncedCart> | null) {
    const state = store.getState();
    const sourceId = getSelectedEntityId(state);
    if (sourceId && !state.seatReducer.get('seatSubmitted'))
      store.dispatch(restoreUserSeatToEvent(sourceId, copy));
    makeVersion();
  }

  /** A code that the guest brought along works only once: it gives way to the copy's own, not to a copy without one. */
  function keepPromoCode(before: RootState) {
    const [code, discount] = [selectPromoCode(before), selectPromoCodeDiscount(before)];
    if (code && discount && !selectPromoCode(store.getState()))
      store.dispatch(setPromoCodeDiscount(code, discount));
  }

  function listen(state: RootState) {
    const copy = isVerified(state) ? copyOf(state) : undefined;
    if (copy?.id === listening?.id) return;
    listening?.stop();
    listening = undefined;
    if (!copy) return;

    const current: Listening = { id: copy.id, answered: false, stop: noop };
    listening = current;
    current.stop = FirebaseDatabase.listenUserData(copy.userId, copy.route, value => {
      if (listening !== current) return;
      current.answered = true;
      current.held = { value: cartCopyOf(value) };
      release();
    });
  }

  function release() {
    if (!listening?.held || isBeingBought(store.getState())) return;
    const { value } = listening.held;
    listening.held = undefined;
    const isFirst = !listening.received;
    listening.received = true;
    const before = store.getState();
    if (isFirst && listening.shopped && selectCartLines(before).length > 0) return overrule(value);
    receive(value, listening.id);
    if (isFirst) keepPromoCode(before);
  }

  const unsubscribe = store.subscribe(() => {
    const before = known;
    const now = store.getState();
    known = now;
    if (before === now) return;
    if (isLocalChange(before, now)) {
      stopTimer();
      timer = setTimeout(makeVersion, SYNC_DELAY);
      if (hasNewLines(before, now) && listening && !listening.answered) listening.shopped = true;
    }
    const isNewVersion = before.cartReducer.get('syncVersion') !== now.cartReducer.get('syncVersion');
    if (isNewVersion && now.cartReducer.get('syncByUser')) {
      stopTimer();
      write(store.getState());
    }
    listen(store.getState());
    release();
  });

  return () => {
    unsubscribe();
    stopTimer();
    listening?.stop();
  };
}

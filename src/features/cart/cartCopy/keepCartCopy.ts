import { is } from 'immutable';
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
import { selectCartLines, selectPromoCode, selectPromoCodeDiscount } from '../state/cartSelectors';
import { cartCopyOf } from './readCartCopy';
import { cartStays } from './settleCopy';
import { getSyncedCart, type SyncedCart } from './SyncedCart';

/** Quick changes become one version. */
const SYNC_DELAY = 1000;

export const getVersionId = () => `cart_${getRandomId()}`;

const linesOf = (state: RootState) => state.cartReducer.get('userCartProducts');
const chosen = ['id', 'subId', 'count', 'selectedOption'] as const;

/** Each device takes the prices from its shop. Were they a change, two that disagree would never come to rest. */
function hasNewLines(before: RootState, now: RootState) {
  const [old, lines] = [linesOf(before), linesOf(now)];
  if (old === lines) return false;
  return (
    old.size !== lines.size ||
    lines.some((line, at) => chosen.some(name => line[name] !== old.get(at)![name]))
  );
}

const hasNewSeat = (before: RootState, now: RootState) =>
  !is(before.seatReducer.get('submittedRoute'), now.seatReducer.get('submittedRoute'));

/** How the lines are delivered and paid. */
const terms = [
  'deliveryTimeId',
  'restrictions',
  'promoCodeDiscount',
  'promoCode',
  'selectedCreditCard',
] as const;
const hasNewTerms = (before: RootState, now: RootState) =>
  terms.some(name => !is(before.cartReducer.get(name), now.cartReducer.get(name)));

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

/**
 * How the cart here and its copy stand to each other.
 *
 * - `unread`: the database hasn't answered yet. Nothing is written, as the copy may hold the cart of another device.
 * - `heard`: it has, and the cart isn't settled with it yet, because it is being bought.
 * - `shared`: each version that is made here is written, and each that another device makes is taken over.
 */
type Stage = 'unread' | 'heard' | 'shared';

type Listening = {
  id: string;
  stage: Stage;
  /** The newest copy that the cart isn't settled with. */
  news?: { copy: Partial<SyncedCart> | null };
  stop: () => void;
};

/**
 * Keeps a copy of the cart in the realtime database, and takes over what another device of the guest made
 * of it. A guest without a verified address has one device only: its cart is copied, and nothing taken over.
 */
export function keepCartCopy(store: AppStore) {
  let known = store.getState();
  /** Runs from a change to the version that holds it. */
  let timer: ReturnType<typeof setTimeout> | undefined;
  let listening: Listening | undefined;
  /** The copy that holds what the guest has chosen; none since the last choice. */
  let savedIn: string | undefined;

  const stopTimer = () => clearTimeout(timer);
  const makeVersion = () => {
    stopTimer();
    store.dispatch(setSyncVersion(getVersionId()));
  };

  function write(state: RootState) {
    const copy = copyOf(state);
    if (!copy) return;
    if (isVerified(state)) {
      if (listening?.id !== copy.id || listening.stage === 'unread') return;
      listening.stage = 'shared';
      listening.news = undefined;
    }
    savedIn = copy.id;
    FirebaseDatabase.setUserData(
      copy.userId,
      copy.route,
      getSyncedCart(state) as unknown as DatabaseValue,
    ).catch(noop);
  }

  function listen(state: RootState) {
    const copy = isVerified(state) ? copyOf(state) : undefined;
    if (copy?.id === listening?.id) return;
    listening?.stop();
    listening = undefined;
    if (!copy) return;

    const current: Listening = { id: copy.id, stage: 'unread', stop: noop };
    listening = current;
    current.stop = FirebaseDatabase.listenUserData(copy.userId, copy.route, value => {
      if (listening !== current) return;
      if (current.stage === 'unread') current.stage = 'heard';
      current.news = { copy: cartCopyOf(value) };
      settle();
    });
  }

  function settle() {
    const state = store.getState();
    if (!listening?.news || isBeingBought(state)) return;
    const { id, stage, news } = listening;
    const isFirstNews = stage === 'heard';
    listening.stage = 'shared';
    listening.news = undefined;

    const cart = {
      hasLines: selectCartLines(state).length > 0,
      hasSeat: state.seatReducer.get('seatSubmitted'),
      isSaved: savedIn === id,
    };
    if (cartStays(news.copy, isFirstNews, cart)) return replaceCopy(news.copy);
    if (news.copy && news.copy.syncVersion === state.cartReducer.get('syncVersion')) return;
    store.dispatch(synchronizeCart(news.copy ?? undefined));
    stopTimer();
    savedIn = id;
    if (isFirstNews) keepPromoCode(state);
  }

  /** The copy may still know the seat. */
  function replaceCopy(copy: Partial<SyncedCart> | null) {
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

  const unsubscribe = store.subscribe(() => {
    const before = known;
    const now = store.getState();
    known = now;
    if (before === now) return;
    const hasNewVersion = before.cartReducer.get('syncVersion') !== now.cartReducer.get('syncVersion');
    const hasNewChoice = hasNewLines(before, now) || hasNewSeat(before, now);
    if (!hasNewVersion && (hasNewChoice || hasNewTerms(before, now))) {
      if (hasNewChoice) savedIn = undefined;
      stopTimer();
      timer = setTimeout(makeVersion, SYNC_DELAY);
    }
    if (hasNewVersion && now.cartReducer.get('syncByUser')) {
      stopTimer();
      write(now);
    }
    listen(store.getState());
    settle();
  });

  return () => {
    unsubscribe();
    stopTimer();
    listening?.stop();
  };
}

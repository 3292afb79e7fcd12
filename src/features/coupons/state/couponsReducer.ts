/*
 * Keeps the coupon list, its paging, and the state of running activations and consumptions. Lists
 * from the start data, a full refresh or a page all pass through `takeList`, while what the guest
 * does to one coupon passes through `change`, which writes to the list and to `changes` alike. A
 * request puts its coupon's id into `consuming` or `activating`, and its success or failure takes
 * it out again, so each start needs one of these ends. The single flags describe only the latest
 * request, whichever coupon it was for.
 */
import { List } from 'immutable';
import type { CouponRecord } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { itemsOf, pageCountOf, replace, withPage } from '@/core/state/outcomes/pagedList';
import { withoutOne } from '@/core/state/outcomes/runningIds';
import type { FirstGenerationSlice } from '@/core/state/slice';
import type { CouponList } from './couponActions';

type ActivateCoupon = { loading: boolean; data: { couponId: string } | null; error: boolean };

type CouponsFields = {
  coupons: List<CouponRecord>;
  /** The last page that was loaded, from 0. */
  couponsPage: number;
  /** How many pages there are; 0 when the list is whole. */
  couponsMaxPage: number;
  /**
   * Raised for pages after the first only; a full refresh has its own flag.
   */
  couponsPageLoading: boolean;
  /**
   * A refresh that the guest can see is running; silent ones leave it false.
   */
  isRefreshCoupons: boolean;
  /** The last consumption: it runs, it failed, it succeeded. */
  isLoading: boolean;
  isError: boolean;
  isConsumed: boolean;
  /**
   * The latest activation as a whole: a new request replaces it, together with the data or error
   * of the one before.
   */
  activateCouponRequest: MapOf<ActivateCoupon>;
  /** The flags above serve all coupons: these are the ids that requests are running for. */
  consuming: List<string>;
  activating: List<string>;
  /** What the guest has done to coupons since the list came, by their ids: a page may show one that it doesn't hold. */
  changes: Record<string, Partial<CouponRecord>>;
};

type Coupons = MapOf<CouponsFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    couponsReducer: Coupons;
  }
}

/**
 * Builds the whole record anew, so that fields not named in `change` fall back to idle and nothing
 * of an earlier request stays.
 */
const activation = (change: Partial<ActivateCoupon> = {}) =>
  mapOf<ActivateCoupon>({ loading: false, data: null, error: false, ...change });

const initial = (): Coupons =>
  mapOf<CouponsFields>({
    coupons: List(),
    couponsPage: 0,
    couponsMaxPage: 0,
    couponsPageLoading: false,
    isRefreshCoupons: false,
    isLoading: false,
    isError: false,
    isConsumed: false,
    activateCouponRequest: activation(),
    consuming: List(),
    activating: List(),
    changes: {},
  });

/**
 * Without an id, as when a reply came empty, the state stays as it is. Later fields are laid over
 * earlier ones: an activated coupon with `scratchable: false` that is then consumed at 5 holds
 * both `scratchable: false` and `consumeTime: 5`. The entry in `changes` is made even if the list
 * has no such coupon.
 */
const change = (state: Coupons, id: string | undefined, fields: Partial<CouponRecord>) =>
  id
    ? state
        .update('coupons', coupons => replace(coupons, id, fields))
        .update('changes', changes => ({ ...changes, [id]: { ...changes[id], ...fields } }))
    : state;

/** A newer list knows better: the server may have given a used coupon back. */
const takeList = (state: Coupons, reply: CouponList, page = 0) => {
  // The changes of listed coupons are dropped and the others kept: with changes for "a" and "x", a
  // list of "a" and "b" leaves only "x". The ids are compared as texts, because object keys are
  // texts even where the server sends a number.
  const listed = itemsOf<CouponRecord>(reply);
  const changes = Object.entries(state.get('changes')).filter(
    ([id]) => !listed.some(coupon => String(coupon.id) === id),
  );
  // Page 0, which is also the default, replaces the list; later pages extend it without doubling a
  // coupon that is already there.
  return setFields(state, {
    coupons: withPage(state.get('coupons'), page, listed),
    couponsMaxPage: pageCountOf(reply),
    changes: Object.fromEntries(changes),
  });
};

type Running = 'consuming' | 'activating';
/**
 * The id is added without a look at those already there, so two requests for one coupon put it in
 * twice.
 */
const begun = (state: Coupons, running: Running, id: string) => state.update(running, ids => ids.push(id));
const ended = (state: Coupons, running: Running, id: string) =>
  state.update(running, ids => withoutOne(ids, id));

export const couponsReducer: FirstGenerationSlice<CouponsFields> = {
  initial,
  handlers: {
    // A first page or a whole list: the pages that follow begin anew.
    [actionTypes.SET_COUPONS]: (state, { coupons }) =>
      coupons ? takeList(state, coupons).set('couponsPage', 0) : state,

    [actionTypes.GET_ALL_COUPONS_REQUEST]: (state, { silent }) => state.set('isRefreshCoupons', !silent),
    [actionTypes.GET_ALL_COUPONS_SUCCESS]: (state, { serverResponse }) =>
      (serverResponse ? takeList(state, serverResponse) : state).set('isRefreshCoupons', false),
    [actionTypes.GET_ALL_COUPONS_FAILURE]: state => state.set('isRefreshCoupons', false),

    // Page 0 is falsy and raises no flag: it renews the list rather than extending it.
    [actionTypes.LOAD_COUPONS_PAGE_REQUEST]: (state, { page }) =>
      page ? state.set('couponsPageLoading', true) : state,
    // The page number moves on only with a reply. Without one the list and its page stay as they
    // were, and just the flag is cleared.
    [actionTypes.LOAD_COUPONS_PAGE_SUCCESS]: (state, { page, serverResponse }) =>
      (serverResponse ? takeList(state, serverResponse, page).set('couponsPage', page) : state).set(
        'couponsPageLoading',
        false,
      ),
    [actionTypes.LOAD_COUPONS_PAGE_FAILURE]: state => state.set('couponsPageLoading', false),

    // Clears the outcome of the consumption before, which may have been another coupon's.
    [actionTypes.CONSUME_COUPON_REQUEST]: (state, { couponId }) =>
      setFields(begun(state, 'consuming', couponId), { isError: false, isLoading: true, isConsumed: false }),
    // The running id is the one that the request carried, but the record to change is named by the
    // reply. If there is no reply, the id is still taken out and the success flag set, while no
    // coupon is changed.
    [actionTypes.CONSUME_COUPON_SUCCESS]: (state, { couponId, serverResponse: reply }) =>
      setFields(
        change(ended(state, 'consuming', couponId), reply?.couponId, { consumeTime: reply?.consumeTime }),
        {
          isLoading: false,
          isConsumed: true,
        },
      ),
    [actionTypes.CONSUME_COUPON_FAILURE]: (state, { couponId }) =>
      setFields(ended(state, 'consuming', couponId), { isError: true, isLoading: false }),
    [actionTypes.UPDATE_CONSUMED_COUPON]: (state, { couponId }) =>
      change(state, couponId, { consumed: true }),

    [actionTypes.ACTIVATE_COUPON_REQUEST]: (state, { couponId }) =>
      begun(state, 'activating', couponId).set('activateCouponRequest', activation({ loading: true })),
    // Both conditions go at once: no release time to wait for and nothing left to scratch. The
    // undefined value is stored on purpose, since it has to cover the old time when the change is
    // laid over a record.
    [actionTypes.ACTIVATE_COUPON_SUCCESS]: (state, { couponId, serverResponse }) =>
      change(ended(state, 'activating', couponId), serverResponse?.couponId, {
        releaseTime: undefined,
        scratchable: false,
      }).set('activateCouponRequest', activation({ data: serverResponse })),
    [actionTypes.ACTIVATE_COUPON_FAILURE]: (state, { couponId }) =>
      ended(state, 'activating', couponId).set('activateCouponRequest', activation({ error: true })),

    // Only the list outlives a restart of the app; the paging begins again at 0.
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial(), ['coupons']),
  },
};

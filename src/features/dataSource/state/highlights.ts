/*
 * Changes the highlights inside `appStartData` for `mainReducer`, which spreads these handlers
 * among its own. The handlers for coupons and stamp cards go through `update`, which does nothing
 * until there are highlights. `SET_HIGHLIGHTS` writes directly and so can also create the start
 * data. Changed entries are copied, never altered in place.
 */
import type { CouponRecord, HighlightRecord } from '@/api/records';
import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { itemsOf } from '@/core/state/outcomes/pagedList';
import type { Handlers } from '@/core/state/slice';
import type { Main } from './mainReducer';

type CouponHighlight = Extract<HighlightRecord, { type: 'coupon' }>;

const isCoupon = (highlight: HighlightRecord): highlight is CouponHighlight => highlight.type === 'coupon';

type TargetOf<Type> = Extract<HighlightRecord, { type: Type }>['target'];

/** The highlighted records of one kind, in their order. */
export function targetsOf<Type extends HighlightRecord['type']>(
  highlights: HighlightRecord[] | null | undefined,
  type: Type,
): TargetOf<Type>[];
export function targetsOf(highlights: HighlightRecord[] | null | undefined, type: HighlightRecord['type']) {
  return (highlights ?? []).filter(highlight => highlight.type === type).map(({ target }) => target);
}

function update(main: Main, change: (highlights: HighlightRecord[]) => HighlightRecord[]): Main {
  const data = main.get('appStartData');
  if (!data?.highlights) return main;
  return main.set('appStartData', { ...data, highlights: change(data.highlights) });
}

/**
 * Merges the change into the coupon, so fields that it doesn't name stay. Without a change the
 * coupon keeps its contents.
 */
const updateCoupon = (main: Main, id: string | undefined, change?: Partial<CouponRecord>) =>
  update(main, highlights =>
    highlights.map(highlight =>
      isCoupon(highlight) && highlight.target.id === id
        ? { ...highlight, target: { ...highlight.target, ...change } }
        : highlight,
    ),
  );

/** Coupons and stamp cards among the start data's highlights change with the guest's own. */
export const highlightHandlers: Handlers<Main> = {
  // Entries without a target are dropped, because the other handlers read `target.id` unchecked.
  // Anything but an array counts as no highlights.
  [actionTypes.SET_HIGHLIGHTS]: (main, { highlights }) =>
    main.set('appStartData', {
      ...main.get('appStartData'),
      highlights: Array.isArray(highlights) ? highlights.filter(highlight => highlight?.target) : [],
    }),
  // The card replaces the whole target, unlike a coupon, whose changes are merged.
  [actionTypes.UPDATE_STAMP_CARD_SUCCESS]: (main, { serverResponse: card }) =>
    update(main, highlights =>
      highlights.map(highlight =>
        highlight.type === 'stampcard' && highlight.target.id === card?.id
          ? { ...highlight, target: card }
          : highlight,
      ),
    ),
  [actionTypes.CONSUME_COUPON_SUCCESS]: (main, { serverResponse }) =>
    updateCoupon(main, serverResponse?.coupon?.couponId, serverResponse?.coupon),
  [actionTypes.UPDATE_CONSUMED_COUPON]: (main, { couponId }) =>
    updateCoupon(main, couponId, { consumed: true }),
  [actionTypes.GET_ALL_COUPONS_SUCCESS]: (main, { serverResponse }) => {
    const coupons = itemsOf(serverResponse).toArray();
    // An empty list leaves the highlighted coupons as they are, whereas a list with none
    // highlighted removes them all.
    if (coupons.length === 0) return main;
    const highlighted = coupons
      .filter(coupon => coupon.highlighted)
      .map(coupon => ({ type: 'coupon' as const, target: { ...coupon, couponId: coupon.id } }));
    // The new coupons go to the end: coupon c1, a card and news become card, news, c2 when c2 is
    // the highlighted one in the answer.
    return update(main, highlights => [
      ...highlights.filter(highlight => !isCoupon(highlight)),
      ...highlighted,
    ]);
  },
};

/** The highlights of new start data, which take the place of the old ones also when there are none. */
export const setHighlights = (highlights: HighlightRecord[] | null | undefined) => ({
  type: actionTypes.SET_HIGHLIGHTS,
  highlights,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setHighlights> {}
}

/** What the guest has chosen here, and whether this very copy holds it. */
type Cart = { hasLines: boolean; hasSeat: boolean; isSaved: boolean };

/**
 * The database tells what a guest's copy of the cart holds, null when there is none. Does the cart here stay and
 * replace the copy, or does it become what the copy says?
 *
 * | Not saved in this copy | First news: a copy | Later news: a copy | No copy |
 * | --- | --- | --- | --- |
 * | lines | stays | becomes | stays |
 * | only a seat | becomes | becomes | stays |
 * | nothing | becomes | becomes | becomes (empty) |
 *
 * So a cart outlives the sign-in, and what was added while the database was out of reach; afterwards the device that
 * changed the cart last is right.
 */
export function cartStays(copy: object | null, isFirstNews: boolean, { hasLines, hasSeat, isSaved }: Cart) {
  if (isSaved) return false;
  return copy ? isFirstNews && hasLines : hasLines || hasSeat;
}

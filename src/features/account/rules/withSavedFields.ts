import type { UserProfile } from '@/api/records';

/** A save's answer can come late: what only the server changes, and tells by other ways too, stays as it is held. */
export const withSavedFields = (held: Partial<UserProfile>, saved: UserProfile): UserProfile => ({
  ...saved,
  membership: held.membership ?? saved.membership,
  discountAccount: held.discountAccount ?? saved.discountAccount,
});

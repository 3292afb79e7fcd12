import type { UserProfile } from '@/api/records';

export const isProfile = (value: unknown): value is UserProfile =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A reply without a profile counts as a failed request, and the profile that the app holds stays. */
export function demandProfile(reply: unknown): asserts reply is UserProfile {
  if (!isProfile(reply)) throw new Error('The reply holds no profile');
}

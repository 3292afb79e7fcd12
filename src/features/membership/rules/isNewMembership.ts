import type { MembershipRecord } from '@/api/records';

type Held = MembershipRecord | null | undefined;

/** Whether a purchase shows in the membership. A renewal may keep the id. */
export const isNewMembership = (now: Held, before: Held) =>
  !!now &&
  (now.id !== before?.id ||
    now.memberLevel !== before.memberLevel ||
    (now.endDateString || null) !== (before.endDateString || null));

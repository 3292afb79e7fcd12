import type { UserProfile } from '@/api/records';
import { routeTo } from '@/core/navigation/routeTo';

/** The form for a guest with a confirmed address, the sign-in for everybody else. */
export const profileRoute = ({ email, emailVerifiedByUser }: Partial<UserProfile>) =>
  email !== null && emailVerifiedByUser
    ? routeTo('UserProfilePage')
    : routeTo('SignInPage', { oldUserEmail: email });

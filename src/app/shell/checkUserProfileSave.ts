import type { UserProfile } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { confirmOnce } from '@/ui/system/confirmOnce';

/** Goes back from the profile form, but asks first when something edited there is not saved. */
export function checkUserProfileSave(
  profile: Partial<UserProfile> | null | undefined,
  edited: Record<string, unknown> | null | undefined,
  page: Pick<ScreenProps, 'navigator' | 'route'>,
) {
  // A push's tap may have opened another page over the question.
  const leave = () => isOnTop(page) && page.navigator.pop();
  const saved: Record<string, unknown> = profile ?? {};
  // The server leaves out what was never filled in: such a field equals an emptied one, and a switch that is off.
  const changed = Object.entries(edited ?? {}).some(
    ([field, value]) => value !== undefined && (value || null) !== (saved[field] || null),
  );
  if (!profile || !changed) return leave();
  confirmOnce(texts.profileNotSavedTitle, texts.profileNotSavedText, leave, { cancelable: true });
}

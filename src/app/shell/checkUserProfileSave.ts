import type { UserProfile } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { confirmOnce } from '@/ui/system/confirmOnce';

/** Goes back from the profile form, but asks first when something edited there is not saved. */
export function checkUserProfileSave(
  profile: Partial<UserProfile> | null | undefined,
  edited: Record<string, unknown> | null | undefined,
  navigator: Navigator,
) {
  const saved: Record<string, unknown> = profile ?? {};
  // The server leaves out what was never filled in: such a field equals an emptied one, and a switch that is off.
  const changed = Object.entries(edited ?? {}).some(
    ([field, value]) => value !== undefined && (value || null) !== (saved[field] || null),
  );
  if (!profile || !changed) return navigator.pop();
  confirmOnce(texts.profileNotSavedTitle, texts.profileNotSavedText, navigator.pop, { cancelable: true });
}

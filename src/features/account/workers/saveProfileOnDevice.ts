import type { UserProfile } from '@/api/records';
import { asyncStorage } from '@/core/helpers/asyncStorage';
import { storageSet } from '@/core/helpers/storageSet';

export const saveProfileOnDevice = (profile: Partial<UserProfile> = {}, key: string = asyncStorage.PROFILE) =>
  storageSet(key, JSON.stringify(profile));

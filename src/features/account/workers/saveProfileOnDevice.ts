import type { UserProfile } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';

export const saveProfileOnDevice = (profile: Partial<UserProfile> = {}, key: string = asyncStorage.PROFILE) =>
  storageSet(key, JSON.stringify(profile));

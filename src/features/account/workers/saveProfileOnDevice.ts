import type { UserProfile } from '@/api/records';
import { asyncStorage } from '@/core/helpers/asyncStorage';
import { keepOnDevice } from '@/core/helpers/keepOnDevice';

export const saveProfileOnDevice = (profile: Partial<UserProfile> = {}, key: string = asyncStorage.PROFILE) =>
  keepOnDevice(key, JSON.stringify(profile));

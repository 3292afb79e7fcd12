import type { PushNotification } from '@/platform/pushService/contract';

/** The flag comes as a text or as a boolean. */
export const isSilent = ({ silent }: Pick<PushNotification, 'silent'>) => String(silent) === 'true';

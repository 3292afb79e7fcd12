import { deviceFacts } from '@/platform/deviceFacts/deviceFacts';

/** The language that the phone's owner prefers, if the phone tells. */
export const deviceLanguage = (): string | undefined => deviceFacts.getPreferredLocales()[0]?.split('-')[0];

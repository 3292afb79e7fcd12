import { getLocales } from 'expo-localization';

/** The language that the phone's owner prefers, if the phone tells. */
export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageCode ?? undefined;

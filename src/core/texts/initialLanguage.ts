import { config } from '@/core/config/config';
import { deviceLanguage } from './deviceLanguage';

/** The phone's language where the app offers it, else the default; a build that offers neither can't start. */
export function defineInitialLanguage(defaultLanguage: string, languages: string[]): string {
  const language = [deviceLanguage(), defaultLanguage].find(code => code && languages.includes(code));
  if (language) return language;
  throw new Error(
    `Default language "${defaultLanguage}" does not exist in "languages" array in app config file.`,
  );
}

/** The language of a guest whose profile isn't here yet. */
export const initialLanguage = () =>
  defineInitialLanguage(config.localization.defaultLanguage, config.localization.languages);

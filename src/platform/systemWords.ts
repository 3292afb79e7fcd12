import { texts } from '@/core/texts/texts';

const words = {
  fi: {
    ok: 'OK',
    refresh: 'Päivitä',
    cancel: 'Peruuta',
  },
  en: {
    ok: 'OK',
    refresh: 'Refresh',
    cancel: 'Cancel',
  },
  de: {
    ok: 'OK',
    refresh: 'Aktualisieren',
    cancel: 'Abbrechen',
  },
};

/** The few words that a phone's system says itself, in the app's language. */
export function systemWords() {
  const language = texts.getLanguage();
  return words[Object.hasOwn(words, language) ? (language as keyof typeof words) : 'fi'];
}

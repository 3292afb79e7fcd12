import { texts } from '@/core/texts/texts';

const words = {
  fi: { refresh: 'Päivitä' },
  en: { refresh: 'Refresh' },
  de: { refresh: 'Aktualisieren' },
};

/** The few words that a phone's system says itself, in the app's language. */
export function systemWords() {
  const language = texts.getLanguage();
  return words[Object.hasOwn(words, language) ? (language as keyof typeof words) : 'fi'];
}

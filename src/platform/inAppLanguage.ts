import { texts } from '@/core/texts/texts';

/**
 * For the few words that a phone's system or an outside service says itself, and that are no part of the app's
 * texts: those in the app's language, else the Finnish ones.
 */
export function inAppLanguage<Words>(words: { fi: Words; en: Words }): Words {
  return texts.getLanguage() === 'en' ? words.en : words.fi;
}

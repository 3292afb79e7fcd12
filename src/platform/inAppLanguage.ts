import { texts } from '@/core/texts/texts';

/**
 * The words in the app's language, else the Finnish ones. For the few that a phone's system or an outside
 * service says itself: all others are the app's texts.
 */
export function inAppLanguage<Words>(words: { fi: Words; en: Words }): Words {
  return texts.getLanguage() === 'en' ? words.en : words.fi;
}

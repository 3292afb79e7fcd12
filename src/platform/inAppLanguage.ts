import { appFacts } from './appFacts';

/**
 * The words in the app's language, else the Finnish ones. For the few that a phone's system or an outside
 * service says itself: all others are the app's texts.
 */
export function inAppLanguage<Words>(words: { fi: Words; en: Words }): Words {
  return appFacts.language() === 'en' ? words.en : words.fi;
}

import { config } from '@/core/config/config';
import { texts, type TextContent } from './texts';

/**
 * Gives the texts object new content: for every language of the stack the texts of `base` with those of
 * `overlay` over them. A group is replaced whole, and languages outside the stack are dropped.
 */
export function overrideTranslations(overlay: TextContent, base: TextContent, stack = config.languagesStack) {
  // A whole table is copied only where it changes: that takes its time, and the start waits for it.
  const tableOf = (language: string) =>
    overlay[language] ? { ...base[language], ...overlay[language] } : (base[language] ?? {});
  texts.setContent(Object.fromEntries(stack.map(language => [language, tableOf(language)])));
}

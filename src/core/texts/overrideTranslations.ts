import { config } from '@/core/config/config';
import { texts, type TextContent } from './texts';

/**
 * Gives the texts object new content: for every language of the stack the texts of `base` with those of
 * `overlay` over them. A group is replaced whole, and languages outside the stack are dropped.
 */
export function overrideTranslations(overlay: TextContent, base: TextContent, stack = config.languagesStack) {
  texts.setContent(
    Object.fromEntries(stack.map(language => [language, { ...base[language], ...overlay[language] }])),
  );
}

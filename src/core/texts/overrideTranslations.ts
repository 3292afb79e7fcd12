import { config } from '@/core/config/config';
import { en } from '@texts/en';
import { fi } from '@texts/fi';
import { texts, type TextContent, type TextTable } from './texts';

/** Functions, so that a language that a build leaves out is never read in. */
const tables: Record<string, () => TextTable> = { fi: () => fi, en: () => en };

/** The built-in texts in the languages of a build. */
export const defaultTexts = (stack: string[]): TextContent =>
  Object.fromEntries(stack.filter(code => Object.hasOwn(tables, code)).map(code => [code, tables[code]!()]));

/**
 * Gives the texts object new content: for every language of the stack the texts of `base` with those of
 * `overlay` over them. A group is replaced whole, and languages outside the stack are dropped.
 */
export function overrideTranslations(overlay: TextContent, base: TextContent, stack = config.languagesStack) {
  texts.setContent(
    Object.fromEntries(stack.map(language => [language, { ...base[language], ...overlay[language] }])),
  );
}

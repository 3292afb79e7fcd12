import type { TextContent } from '@/core/texts/texts';
import { en } from '@texts/en';
import { fi } from '@texts/fi';

/** The words that this build can speak. The start keeps those of the languages in its `languagesStack`. */
export const defaultTexts: TextContent = { fi, en };

import type { TextContent } from '@/core/texts/texts';
import { fi } from '@texts/fi';

/** The words of this build, in each language of its `languagesStack`. */
export const defaultTexts: TextContent = { fi };

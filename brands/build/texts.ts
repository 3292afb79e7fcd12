import type { TextContent } from '@/core/texts/texts';
import { fi } from '@texts/fi';

/** The build's languages with their words: `{ fi, en }` makes that its `languagesStack`. No others are bundled. */
export const defaultTexts: TextContent = { fi };

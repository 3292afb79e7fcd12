import { watched } from '@/platform/watched';

/**
 * Whether the store may lack what the server knows: the last start had no data, a change has overtaken the answer to a
 * question, or nothing tells what became of a change. The start data are then asked for behind the open page.
 */
export const isBehind = watched(false);

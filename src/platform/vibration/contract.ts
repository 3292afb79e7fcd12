/** A length in milliseconds, or a pattern that begins with a wait: [wait, buzz, wait, buzz …]. */
export type Vibrate = (pattern: number | readonly number[]) => void;

export type TextTransformation = 'none' | 'uppercase' | 'lowercase' | 'capitalize';

/** The text in other letters; what is no text comes back as it is. */
export function transformText<T>(text: T, mode: TextTransformation = 'none'): T | string {
  if (mode === 'none' || typeof text !== 'string') return text;
  if (mode === 'uppercase') return text.toUpperCase();
  if (mode === 'lowercase') return text.toLowerCase();
  return text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();
}

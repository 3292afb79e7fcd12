/** A text that holds "$_localize:word" is replaced whole by the dictionary's text for that word. */
export function translate(text = '', dictionary: Record<string, string> = {}): string {
  const word = /\$_localize:(\w+)/i.exec(text)?.[1];
  return (word && Object.hasOwn(dictionary, word) && dictionary[word]) || text;
}

import { de } from '../../texts/de';
import { en } from '../../texts/en';
import { fi } from '../../texts/fi';

export const textSets = { fi, en, de };
export type Language = keyof typeof textSets;

type Texts = string | { [key: string]: Texts };

/** Each Finnish text with the other language's. */
const pairsOf = (finnish: Texts, own: Texts): [string, string][] =>
  typeof finnish === 'string' || typeof own === 'string'
    ? [[String(finnish), String(own)]]
    : Object.keys(finnish).flatMap(key => pairsOf(finnish[key]!, own[key]!));

const escaped = (words: string) => words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * The openings name in Finnish what they press and wait for. In another language the same text is found by its
 * translation, and what the demo world calls so by its own name.
 */
export function wordsIn(language: Language) {
  const namesOf = new Map<string, Set<string>>();
  for (const [finnish, own] of pairsOf(fi, textSets[language]))
    if (/\p{L}{3}/u.test(finnish))
      namesOf.set(finnish, (namesOf.get(finnish) ?? new Set([finnish])).add(own));

  const longestFirst = [...namesOf.keys()].sort((a, b) => b.length - a.length);
  const texts = new RegExp(`(?<!\\p{L})(${longestFirst.map(escaped).join('|')})(?!\\p{L})`, 'gu');
  const inEither = (source: string) =>
    source.replace(texts, text => `(?:${[...namesOf.get(text)!].map(escaped).join('|')})`);
  return <Name extends string | RegExp>(name: Name) =>
    language === 'fi'
      ? name
      : new RegExp(inEither(name instanceof RegExp ? name.source : escaped(name)), 'i');
}

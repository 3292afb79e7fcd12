import type { Page } from '@playwright/test';
import { en } from '../../texts/en';
import { fi } from '../../texts/fi';

type Texts = string | { [key: string]: Texts };

const textsIn = (texts: Texts): string[] =>
  typeof texts === 'string' ? [texts] : Object.values(texts).flatMap(textsIn);
// Shorter ones are often words of both languages.
const wordsIn = (texts: Iterable<string>) =>
  new Set([...texts].flatMap(text => text.toLowerCase().match(/\p{L}{3,}/gu) ?? []));

const finnish = wordsIn(textsIn(fi));
const english = wordsIn(textsIn(en).filter(text => !/@|:\/\//.test(text)));

/** Texts with a word that only the English texts have, and neither the Finnish ones nor the app's own, if those are others. */
export function englishAmong(texts: Iterable<string>, own: Texts = fi) {
  const known = wordsIn([fi, own].flatMap(textsIn));
  return [...texts].filter(text => [...wordsIn([text])].some(word => english.has(word) && !known.has(word)));
}

const keysIn = (texts: Texts): string[] =>
  typeof texts === 'string' ? [] : Object.entries(texts).flatMap(([key, text]) => [key, ...keysIn(text)]);
// A key of one plain word is English, or else a Finnish word that a page may well say.
const keys = new Set(keysIn(fi).filter(key => /.[A-Z_]/.test(key) || !finnish.has(key.toLowerCase())));
const UNFINISHED =
  /undefined|\bnull\b|NaN|Infinity|Invalid Date|\[object |\b[a-z]{2,}[A-Z][a-z]+|[a-z]_[a-zA-Z]/;

/** Texts with something of the program in them: a missing value, or a key in the place of its text. */
export const codeAmong = (texts: Iterable<string>) =>
  [...texts].filter(
    text => UNFINISHED.test(text) || text.match(/[\p{L}_]{3,}/gu)?.some(word => keys.has(word)),
  );

/** Collects all that a page says from now on, also what screen readers say. */
export async function collectTexts(page: Page, seen: Set<string>) {
  await page.exposeBinding('saw', (_, text: string) => void seen.add(text));
  await page.addInitScript(() => {
    // Web pages belong to others, the gallery to developers.
    if (window !== window.top || location.hash.startsWith('#gallery')) return;
    const { saw } = window as unknown as { saw: (text: string) => void };
    const attributes = ['aria-label', 'placeholder', 'title', 'alt'];
    const told = new Set<string>();
    const tell = (text: string | null | undefined) => {
      if (!text?.trim() || told.has(text)) return;
      told.add(text);
      saw(text);
    };
    const look = (node: Node) => {
      if (node instanceof Text && !node.parentElement?.closest('script, style, noscript')) tell(node.data);
      if (node instanceof Element) attributes.forEach(name => tell(node.getAttribute(name)));
      node.childNodes.forEach(look);
    };
    new MutationObserver(changes =>
      changes.forEach(({ target, type, addedNodes }) =>
        type === 'childList' ? addedNodes.forEach(look) : look(target),
      ),
    ).observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: attributes,
    });
  });
}

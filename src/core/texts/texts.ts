import { fi, type TextSet } from '@texts/fi';

/** The texts of one language; a value may be a group with texts of its own. */
export type TextTable = { [key: string]: string | TextTable };
/** Language code → texts. */
export type TextContent = Record<string, TextTable>;

let content: TextContent = { fi };
let chosenLanguage = '';

const store = {
  get _props() {
    return content;
  },
  setContent(next: TextContent) {
    content = next;
    tellBrowser();
  },
  /** Without a language the current one stays. */
  setLanguage(language: string | null | undefined) {
    if (language) chosenLanguage = language;
    tellBrowser();
  },
  /** The chosen language, or the first one held when that is not to be had. */
  getLanguage(): string {
    return Object.hasOwn(content, chosenLanguage) ? chosenLanguage : (Object.keys(content)[0] ?? '');
  },
};

/** Its screen reader chooses the voice by this. */
function tellBrowser() {
  if (globalThis.document) document.documentElement.lang = store.getLanguage();
}

/** A text that the current language lacks is taken from the first language held. */
const read = (key: string) =>
  [content[store.getLanguage()], Object.values(content)[0]].find(
    table => table && Object.hasOwn(table, key),
  )?.[key];

/**
 * Every visible text, by key: `texts.loadDataError`. Read it while rendering and keep no copy, so that it
 * follows the language. For a key that is put together at run time there is `textOf`.
 */
export const texts = new Proxy(store, {
  get: (target, key) => (typeof key === 'symbol' || key in target ? Reflect.get(target, key) : read(key)),
}) as typeof store & Readonly<TextSet>;

/** The text of a composed key (`orderStatus_` and the code); nothing when there is no such text. */
export function textOf(key: string): string | undefined {
  const text = read(key);
  return typeof text === 'string' ? text : undefined;
}

export const setLanguage = (language: string | null | undefined) => texts.setLanguage(language);

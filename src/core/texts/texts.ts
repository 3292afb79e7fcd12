import { fi, type TextSet } from '@texts/fi';

/** The texts of one language; a value may be a group with texts of its own. */
export type TextTable = Record<string, string | Record<string, string>>;
/** Language code → texts. */
export type TextContent = Record<string, TextTable>;

let content: TextContent | undefined;
let chosenLanguage: string | undefined;

const held = (): TextContent => (content ??= { fi });

const store = {
  get _props() {
    return held();
  },
  setContent(next: TextContent) {
    content = next;
  },
  setLanguage(language: string | undefined) {
    chosenLanguage = language;
  },
  /** The chosen language, or the first one held when that is not to be had. */
  getLanguage() {
    if (chosenLanguage && Object.hasOwn(held(), chosenLanguage)) return chosenLanguage;
    return Object.keys(held())[0] ?? '';
  },
};

/** A text that the current language lacks is taken from the first language held. */
function read(key: string) {
  const tables = [held()[store.getLanguage()], Object.values(held())[0]];
  return tables.find(table => table && Object.hasOwn(table, key))?.[key];
}

/**
 * Every visible text, by key: `texts.loadDataError`. Read it while rendering and keep no copy.
 * For a key that is put together at run time there is `textOf`.
 */
export const texts = new Proxy(store, {
  get: (target, key) => (typeof key === 'symbol' || key in target ? Reflect.get(target, key) : read(key)),
}) as typeof store & Readonly<TextSet>;

/** The text of a composed key (`orderStatus_` and the code); nothing when there is no such text. */
export function textOf(key: string): string | undefined {
  const text = read(key);
  return typeof text === 'string' ? text : undefined;
}

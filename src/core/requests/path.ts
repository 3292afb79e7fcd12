import { config } from '@/core/config/config';
import { buildQueryString } from './buildQueryString';
import { pathSegment } from './pathSegment';

/** An address below the server's own. Requests take nothing else, so that no id can lead them elsewhere. */
export class Path {
  constructor(readonly text: string) {}
}

/** The address of an action's request. */
export type Url = string & { readonly from: Path };

/**
 * Escapes what is put in, as one segment or as a value of the query; other paths it takes as they are:
 *
 *   path`/events/${id}/products`
 */
export const path = (pieces: TemplateStringsArray, ...values: (string | number | Path)[]) =>
  new Path(
    pieces.reduce((text, next, place) => {
      const value = values[place - 1]!;
      const encode = text.includes('?') ? encodeURIComponent : pathSegment;
      return text + (value instanceof Path ? value.text : encode(value)) + next;
    }),
  );

/** The query of an address, as `buildQueryString` writes it. */
export const inQuery = (...params: Parameters<typeof buildQueryString>) =>
  new Path(buildQueryString(...params));

export const serverUrl = ({ text }: Path) => (config.apiUrl + text) as Url;

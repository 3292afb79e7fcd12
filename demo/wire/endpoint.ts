import type { Demo } from '../state/Demo';
import type { Guest } from '../state/guests';
import type { Shape } from './shape';

/** What an endpoint gets to answer from. */
export type ApiRequest<Body = unknown> = {
  demo: Demo;
  /** The account behind the request's client token. */
  guest: Guest;
  clientToken: string;
  /** From the path: `{id}` is one part of it, `{code}` all the rest (it comes as the guest typed it). */
  id: string;
  code: string;
  query: URLSearchParams;
  body: Body;
  /** The chosen seat, one value a level; empty without one. */
  seat: string[];
  /** "http://localhost:8080", as the sender reached us. */
  origin: string;
  /** Notes something that the app must never do. Tests end without any. */
  violation(text: string): void;
};

type Answer<Body = unknown> = (request: ApiRequest<Body>) => unknown;

export type Endpoint = {
  /** Without one the request has no body. */
  body?: Shape<unknown>;
  /** May come without a signature. */
  unsigned?: boolean;
  answer: Answer;
};

/** "METHOD /path/{id}" and what answers it. */
export type Endpoints = Readonly<Record<string, Answer | Endpoint>>;

export const withBody = <T>(body: Shape<T>, answer: Answer<T>): Endpoint => ({
  body,
  answer: answer as Answer,
});

export const unsigned = (answer: Answer): Endpoint => ({ unsigned: true, answer });

/** The values of a path's `{…}`, or null when the path is another one. */
export function matchPath(pattern: string, path: string): Record<string, string> | null {
  const names = [...pattern.matchAll(/\{(\w+)\}/g)].map(match => match[1] ?? '');
  const source = pattern
    .replace(/[.*+?^$()|[\]\\]/g, '\\$&')
    .replace(/\{(\w+)\}/g, (_, name) => (name === 'code' ? '(.*)' : '([^/]+)'));
  const match = new RegExp(`^${source}$`).exec(path);
  return match && Object.fromEntries(names.map((name, index) => [name, decode(match[index + 1] ?? '')]));
}

export function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** Finds the row of a table that answers a request; rows without `{…}` come first. */
export function findRow<Row>(table: Readonly<Record<string, Row>>, method: string, path: string) {
  const exact = table[`${method} ${path}`];
  if (exact) return { row: exact, params: {} as Record<string, string> };
  for (const [key, row] of Object.entries(table)) {
    const [rowMethod, pattern = ''] = key.split(' ');
    const params = rowMethod === method ? matchPath(pattern, path) : null;
    if (params) return { row, params };
  }
  return null;
}

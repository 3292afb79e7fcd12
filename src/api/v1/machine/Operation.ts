export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** A row of the table. */
export type Operation = { method: Method; path: `/user/${string}`; query?: readonly string[]; body?: true };

type PathArguments<Path> = Path extends `${string}}${infer Rest}`
  ? [pathValue: string | number, ...PathArguments<Rest>]
  : [];
type QueryArguments<Keys> = Keys extends readonly [string, ...infer Rest]
  ? [queryValue?: unknown, ...QueryArguments<Rest>]
  : [];

export type ArgumentsOf<Row> = [
  ...(Row extends { path: infer Path } ? PathArguments<Path> : []),
  ...(Row extends { query: infer Keys } ? QueryArguments<Keys> : []),
  ...(Row extends { body: true } ? [body?: unknown] : []),
];

export const PLACEHOLDER = /\{(\w+)\}/g;

export const placeholdersOf = ({ path }: Operation) =>
  (path.match(PLACEHOLDER) ?? []).map(placeholder => placeholder.slice(1, -1));

export const argumentCount = (row: Operation) =>
  placeholdersOf(row).length + (row.query?.length ?? 0) + (row.body ? 1 : 0);

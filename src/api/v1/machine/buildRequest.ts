import { pathSegment } from '@/core/requests/pathSegment';
import { RequiredError, type Configuration } from '../base';
import type { HttpRequest, RequestOptions } from './httpClient';
import { argumentCount, PLACEHOLDER, type Operation } from './Operation';

/** `url` lacks the base path. */
export type RequestRecord = { url: string; options: Omit<HttpRequest, 'url'> };

const JSON_TYPE = 'application/json';

/** `args` are the row's own arguments and, behind the place of the last one, the options of this call. */
export async function buildRequest(
  name: string,
  row: Operation,
  args: unknown[],
  { baseOptions }: Configuration = {},
): Promise<RequestRecord> {
  const perCall: RequestOptions = args[argumentCount(row)] ?? {};
  let taken = 0;
  const next = () => args[taken++];

  const path = row.path.replace(PLACEHOLDER, (_, field: string) => {
    const value = next();
    if (value === null || value === undefined) throw new RequiredError(field, name);
    return pathSegment(String(value));
  });
  const ownQuery = (row.query ?? []).map((key): QueryEntry => [key, next()]);
  const query = queryText([...ownQuery, ...Object.entries(perCall.query ?? {})]);
  const headers: Record<string, string> = {
    ...(row.body && { 'Content-Type': JSON_TYPE }),
    ...baseOptions?.headers,
    ...perCall.headers,
  };
  const body = row.body && { data: bodyText(next(), headers['Content-Type']) };

  return {
    url: query ? `${path}?${query}` : path,
    options: { method: row.method, ...baseOptions, ...perCall, headers, ...body },
  };
}

type QueryEntry = [key: string, value: unknown];

/** A key that comes again keeps its first place and takes the later value. */
const queryText = (entries: QueryEntry[]) =>
  [...new Map(entries.filter(([, value]) => value !== undefined))]
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');

function bodyText(body: unknown, contentType?: string) {
  if (typeof body === 'string' && contentType !== JSON_TYPE) return body;
  return JSON.stringify(body === undefined ? {} : body);
}

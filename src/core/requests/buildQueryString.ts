/**
 * "?page=0&ids=a,b" for a record, nothing for an empty one. Values are encoded as within a whole address:
 * "&", "=", "+" and "#" stay. For what a guest has typed, pass `encodeURIComponent`.
 */
export const buildQueryString = (params: Record<string, unknown>, encode = encodeURI) =>
  Object.entries(params)
    .map(([name, value], index) => `${index ? '&' : '?'}${encode(name)}=${encode(String(value))}`)
    .join('');

/**
 * "?page=0&ids=a,b" for a record, nothing for an empty one. Values are encoded as within a whole address:
 * "&", "=", "+" and "#" stay, so callers pass none of them.
 */
export const buildQueryString = (params: Record<string, unknown>) =>
  Object.entries(params)
    .map(([name, value], index) => `${index ? '&' : '?'}${encodeURI(name)}=${encodeURI(String(value))}`)
    .join('');

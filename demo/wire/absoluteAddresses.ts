/**
 * The demo world names its pictures and pages by path. The app needs whole addresses, and a phone emulator
 * reaches this server by another host than a browser does, so the answer takes the host of its request.
 */
export function absoluteAddresses(value: unknown, origin: string, field = ''): unknown {
  if (typeof value === 'string') return absolute(value, origin, field);
  if (Array.isArray(value)) return value.map(item => absoluteAddresses(item, origin, field));
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, inner]) => [name, absoluteAddresses(inner, origin, name)]);
  return Object.fromEntries(fields);
}

function absolute(value: string, origin: string, field: string) {
  if (/html$/i.test(field)) return value.replace(/\b(src|href)="\//g, `$1="${origin}/`);
  // A feature's target is an address, or JSON text that may hold one.
  if (field === 'target' && value.startsWith('{')) return value.replace(/:\s*"\//g, `:"${origin}/`);
  return /url$|^target$/i.test(field) && value.startsWith('/') ? origin + value : value;
}

import { endpoints, type Role } from '@/api/endpoints';

const patterns = Object.entries(endpoints).map(([name, endpoint]) => ({
  name,
  endpoint,
  pattern: new RegExp(`^${name.replace(/\*/g, '[^/]+')}/?$`),
}));

const find = (method = 'GET', url: string) => {
  // The server's address ends in "/user".
  const request = `${method} ${url.replace(/^.*?\/user(?=\/)|\?.*$/g, '')}`;
  return patterns.find(({ pattern }) => pattern.test(request));
};

/** Throws when a reply is not what its endpoint promises: the request fails, and the old data stay. */
export function demandShape(method: string | undefined, url: string, reply: unknown) {
  const line = find(method, url);
  if (line?.endpoint.reply?.(reply) === false)
    throw new Error(`The reply to ${line.name} has the wrong shape`);
}

export const roleOf = (method: string | undefined, url: string): Role =>
  find(method, url)?.endpoint.role ?? ((method ?? 'GET') === 'GET' ? 'question' : 'change');

import { isRecord } from '@/core/helpers/isRecord';

/**
 * The order as it was sent, completed by what the server made of it: the server's values win, and lists are
 * merged entry by entry, since the server keeps the order of the items.
 */
export function mergeOrder(sent: unknown, received: unknown): unknown {
  if (received === undefined) return sent;
  if (Array.isArray(sent) && Array.isArray(received)) {
    const length = Math.max(sent.length, received.length);
    return Array.from({ length }, (_, index) => mergeOrder(sent[index], received[index]));
  }
  if (!isRecord(sent) || !isRecord(received)) return received;
  const names = new Set([...Object.keys(sent), ...Object.keys(received)]);
  return Object.fromEntries([...names].map(name => [name, mergeOrder(sent[name], received[name])]));
}

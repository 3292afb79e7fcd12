/*
 * Keeps the ticket list as JSON under one storage key. `load` gives null when nothing is stored,
 * rejects on malformed JSON, and leaves checking the shape to its caller.
 */
import type { TicketRecord } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storage } from '@/platform/storage/storage';

const { TICKETS } = asyncStorage;

/** The tickets as the newer requests brought them last. */
export const offlineTicketsStore = {
  save: (tickets: TicketRecord[]) => storage.setItem(TICKETS, JSON.stringify(tickets)),
  load: async (): Promise<unknown> => JSON.parse((await storage.getItem(TICKETS)) ?? 'null'),
  clear: () => storage.removeItem(TICKETS),
};

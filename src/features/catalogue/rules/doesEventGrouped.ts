import type { EventRecord } from '@/api/records';

/** Whether an event stands for several performances. */
export const doesEventGrouped = (groupedEvents: EventRecord['groupedEvents']) =>
  Boolean(groupedEvents?.length);

import { textOf } from '@/core/texts/texts';
import type { RouteRecord } from './RouteRecord';

/** What a page is called: by its opener, else by the route table. */
export const titleOf = ({ navTitle, navTitleKey }: RouteRecord) =>
  navTitle ?? (navTitleKey ? textOf(navTitleKey) : undefined);

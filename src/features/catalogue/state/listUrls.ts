import { path, Path, serverUrl } from '@/core/requests/path';

/** The chosen filters, as `getFilterRequestParams` writes them. */
const chosen = (before: string, filters: string) => new Path(filters && before + filters);

export const listUrl = (list: Path, filters: string) => serverUrl(path`${list}${chosen('?', filters)}`);

/** Pages count from 0. The server knows both lists' pages as those of "events". */
export const pageUrl = (list: Path, page: number, filters: string) =>
  serverUrl(path`${list}?paginationId=events&page=${page}${chosen('&', filters)}`);

import { config } from '@/core/config/config';

export const listUrl = (path: string, query: string) => config.apiUrl + path + (query && `?${query}`);

/** Pages count from 0. The server knows both lists' pages as those of "events". */
export const pageUrl = (path: string, page: number, query: string) =>
  `${config.apiUrl}${path}?paginationId=events&page=${page}${query && `&${query}`}`;

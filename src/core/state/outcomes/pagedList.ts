import { List } from 'immutable';
import type { Id, PagedListResponse } from '@/api/records';

type Listed = { id: Id };

/** The server answers with a page of a list, or with the whole list. */
export type ListReply<Item> = PagedListResponse<Item> | Item[] | null | undefined;

export const itemsOf = <Item>(reply: ListReply<Item>): List<Item> =>
  List(Array.isArray(reply) ? reply : (reply?.items ?? []));
/** 0 for a whole list: it has no further pages. */
export const pageCountOf = (reply: ListReply<unknown>) =>
  reply && 'pageCount' in reply ? reply.pageCount : 0;

/** The first page begins the list anew. A record that moved between two pages stands only once. */
export const withPage = <Item extends Listed>(
  held: List<Item>,
  page: number,
  items: List<Item>,
): List<Item> =>
  page === 0 ? items : List(new Map(held.concat(items).map(item => [item.id, item])).values());

export const replace = <Item extends Listed>(list: List<Item>, id: Id, change: Partial<Item>) =>
  list.map(item => (item.id === id ? { ...item, ...change } : item));

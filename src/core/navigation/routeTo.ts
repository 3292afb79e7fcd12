import { _navPages, type RouteTitle } from './_navPages';
import type { PageSettings, ParamsOf, RouteOptions, RouteRecord } from './RouteRecord';

/** Where the title is one of several, as a brand chooses it, the parameters have to suit them all. */
type ParamsOfAll<Title> = (Title extends unknown ? (params: ParamsOf<Title>) => void : never) extends (
  params: infer All,
) => void
  ? All
  : never;

/** What an opener gives: the page's own parameters, and whatever it wants otherwise than the table has it. */
export type OpenerParams<Title extends RouteTitle> = ParamsOfAll<Title> &
  RouteOptions &
  Partial<PageSettings>;

/** What follows the title: the parameters may be left out where the page needs none. */
export type OpenerArguments<Title extends RouteTitle> =
  object extends ParamsOfAll<Title> ? [params?: OpenerParams<Title>] : [params: OpenerParams<Title>];

/** A new route to a page: a copy of its entry in the route table, with its parameters. */
export function routeTo<Title extends RouteTitle>(
  title: Title,
  ...params: OpenerArguments<Title>
): RouteRecord<Title>;
export function routeTo(title: RouteTitle, params?: object): object {
  return { ..._navPages[title], ...params };
}

import { asAsked } from '../state/catalogue';
import { noticesSince } from '../state/notices';
import { unsigned, withBody, type Endpoints } from '../wire/endpoint';
import { withId } from '../wire/Refusal';
import { anything, listOf } from '../wire/shape';

/** Push messages, the messages that they announce, and what the phone's radio hears. */
export const noticesEndpoints: Endpoints = {
  'GET /pushnotifications': ({ demo, guest, query }) =>
    noticesSince(demo, guest, Number(query.get('fromTimestamp'))),
  'PUT /pushnotifications/{id}/received': unsigned(() => ({})),

  'GET /campaigns/messages': ({ demo: { world }, query }) =>
    asAsked(world.messages, query, { page: Number(query.get('page')), totalCount: world.messages.length }),
  'GET /campaigns/messages/{id}': ({ demo: { world }, id }) => withId(world.messages, id, 'message'),

  'POST /beacon': withBody(listOf(anything), () => ({})),
};

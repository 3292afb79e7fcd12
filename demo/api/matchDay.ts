/*
 * Serves an event's line-up and opening goal contest, and takes the guest's guess. The guess is
 * kept on the guest under the event's id, where the contest's reply finds it.
 */
import type { Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import { anything, number, object, optional, text } from '../wire/shape';

export const matchDayEndpoints: Endpoints = {
  'GET /events/{id}/lineups': ({ demo, id }) => found(demo.world.lineups[id], 'lineup'),

  'GET /events/{id}/openinggoal': ({ demo, guest, id }) => ({
    ...found(demo.world.openingGoals[id], 'contest'),
    guess: guest.goalGuesses[id] ?? null,
  }),

  'PUT /events/{id}/goalmaker': withBody(
    object({ teamId: optional(anything), playerId: text, minutes: number, seconds: number }),
    ({ demo, guest, id, body: { playerId, minutes, seconds } }) => {
      const event = withId(demo.world.events, id, 'event');
      if (event.startTime <= Date.now()) throw new Refusal(400, 'Ottelu on jo alkanut');
      // Until the event starts, a new guess for it replaces the earlier one.
      return (guest.goalGuesses[id] = { minutes, seconds, playerId });
    },
  ),
};

/*
 * Checks which source updates follow from two states, one before a change and one after it. Each
 * case lists the expected pairs of record and type, and an empty list means that the change must
 * pass without an update.
 */
import { Map } from 'immutable';
import type { RootState } from '@/core/state/RootState';
import { dataSourceUpdates } from './dataSourceUpdates';

type Place = { id: string; name?: string } | null;

/**
 * Holds only the keys that the cases need, hence the cast through `unknown`. `source` and `type`
 * say what the cart follows now, which can differ from the open event or venue.
 */
const state = (event: Place, venue: Place, source: Place, type: string | null) =>
  ({
    mainReducer: Map({ currentEvent: event, dataSourceInstance: source, dataSourceInstanceType: type }),
    venuesReducer: Map({ venue }),
  }) as unknown as RootState;

/**
 * The events and the venues share the id '1' on purpose: only the type tells them apart. A newer
 * arena must therefore give nothing while the source is the match.
 */
const match = { id: '1', name: 'Match' };
const newerMatch = { id: '1', name: 'Match, delayed' };
const arena = { id: '1', name: 'Arena' };
const newerArena = { id: '1', name: 'Arena, with pictures' };

it.each<[string, RootState, RootState, [Place, string][]]>([
  [
    'an event that is opened',
    state(null, arena, arena, 'VENUE'),
    state(match, arena, arena, 'VENUE'),
    [[match, 'EVENT']],
  ],
  [
    'a newer record of the event',
    state(match, null, match, 'EVENT'),
    state(newerMatch, null, match, 'EVENT'),
    [[newerMatch, 'EVENT']],
  ],
  [
    'a late answer for a venue left since',
    state(match, arena, match, 'EVENT'),
    state(match, newerArena, match, 'EVENT'),
    [],
  ],
  [
    'the end of the event',
    state(match, null, match, 'EVENT'),
    state(null, null, match, 'EVENT'),
    [[null, 'EVENT']],
  ],
  [
    'the end of an event left since',
    state(match, arena, arena, 'VENUE'),
    state(null, arena, arena, 'VENUE'),
    [],
  ],
  [
    'a record that the page has told already',
    state(null, null, match, 'EVENT'),
    state(match, null, match, 'EVENT'),
    [],
  ],
])('follows the guest at %s', (_, before, now, expected) => {
  // Compares the record and the type alone, so other fields of an update are not held to anything
  // here.
  expect(
    dataSourceUpdates(before, now).map(({ instance, instanceType }) => [instance, instanceType]),
  ).toEqual(expected);
});

/*
 * Checks which place the map shows for the page that the guest came from: its title, its address
 * lines and its coordinates, or null where there is nothing to show.
 */
import type { EventRecord, VenueRecord } from '@/api/records';
import { testStore } from '@/core/state/testStore';
import { mainReducer, setCurrentEvent, setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import { setVenue } from '@/features/venues/state/venuesActions';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import { selectShownPlace } from './selectShownPlace';

const at = { geoLatitude: 60, geoLongitude: 25 };
const arena: VenueRecord = { id: 'arena', name: 'Arena', streetAddress: 'Road 1', city: 'Turku', ...at };
/**
 * Its own latitude, 61, tells it from the arena's 60.
 */
const cafe: VenueRecord = { id: 'cafe', name: 'Café', ...at, geoLatitude: 61 };
/**
 * The event's venue has no street or city, so the address expected below can only come from the
 * opened arena.
 */
const match: EventRecord = {
  id: 'match',
  name: 'Match',
  startTime: 0,
  venue: { id: 'arena', name: 'Arena', ...at },
};

it.each([
  ['the event with its venue', match, 'EVENT', ['Match', 'Arena\nRoad 1\nTurku', 60]],
  ['the venue that was opened from an event', cafe, 'VENUE', ['Café', '', 61]],
  ['nothing for an event without a venue', { ...match, venue: null }, 'EVENT', undefined],
  ['nothing for a venue without coordinates', { ...cafe, geoLatitude: null }, 'VENUE', undefined],
  ['nothing for coordinates that are the text of zero', { ...cafe, geoLatitude: '0.0' }, 'VENUE', undefined],
  ['nothing where the guest is nowhere', null, null, undefined],
] as const)('shows %s', (_, source, type, expected) => {
  const store = testStore({ mainReducer, venuesReducer });
  // The event and the arena are set in every row. The café row thus shows that the source decides,
  // not the current event or the opened venue.
  [setCurrentEvent(match), setVenue(arena), setDataSourceInstance(source, type)].forEach(store.dispatch);
  const place = selectShownPlace(store.getState());
  expect(place && [place.title, place.address, place.coordinate.latitude]).toEqual(expected ?? null);
});

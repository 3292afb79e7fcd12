import { testStore } from '@/core/state/testStore';
import { setEvents, setEventsFilterBy } from '@/features/events/state/eventsActions';
import { eventsReducer } from '@/features/events/state/eventsReducer';
import { selectEventsFiltersBy } from '@/features/events/state/eventsSelectors';
import { setVenues, setVenuesFilterBy } from '@/features/venues/state/venuesActions';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import { selectVenuesFiltersBy } from '@/features/venues/state/venuesSelectors';
import { filterSyncMiddleware } from './filterSyncMiddleware';

const offering = (...filters: [id: string, options: string[]][]) => ({
  items: [],
  pageSize: 10,
  pageCount: 0,
  filters: filters.map(([id, options]) => ({
    id,
    name: id,
    multiSelect: true,
    options: options.map(option => ({ id: option, name: option })),
  })),
});

it('takes a selection over to the other list, as far as that list offers it', () => {
  const store = testStore({ eventsReducer, venuesReducer }, [filterSyncMiddleware]);
  store.dispatch(setEvents(offering(['city', ['turku', 'oulu']], ['genre', ['rock']])));
  store.dispatch(setVenues(offering(['city', ['turku', 'espoo']])));
  const selections = () => [selectEventsFiltersBy(store.getState()), selectVenuesFiltersBy(store.getState())];

  store.dispatch(setEventsFilterBy('city', ['turku', 'oulu']));
  store.dispatch(setEventsFilterBy('genre', ['rock']));
  expect(selections()).toEqual([{ city: ['turku', 'oulu'], genre: ['rock'] }, { city: ['turku'] }]);

  store.dispatch(setVenuesFilterBy('city', ['espoo']));
  expect(selections()).toEqual([{ city: ['turku', 'oulu'], genre: ['rock'] }, { city: ['espoo'] }]);

  store.dispatch(setVenuesFilterBy('city'));
  expect(selections()).toEqual([{ city: [], genre: ['rock'] }, { city: [] }]);
});

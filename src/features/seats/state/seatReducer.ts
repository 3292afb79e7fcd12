/*
 * Keeps the seat map of the current event or venue, the guest's choice level by level, the
 * submitted seat, and the seats parked for other places. A choice lives in `selectedValues` and
 * becomes `submittedRoute` on submitting; `load` copies a submitted seat that the map has back
 * into the choice. Leaving a place parks its submitted seat in `seatRouteToEvent`, and returning
 * or loading its map brings it back. The route and its flag change together through `submit`.
 */
import { fromJS, List, Map } from 'immutable';
import type { SeatMap, SeatValue } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { ofDataSource } from '@/features/dataSource/state/ofDataSource';
import { isSeat, seatValuesAt, type SeatTree } from '../rules/seatTree';

/** One value a level, top level first. */
type Route = List<SeatValue | null>;
/** By the level's place; 0 is the top level. */
type ByLevel<Value> = Map<number, Value>;

type SeatFields = {
  levelCodes: List<string>;
  levelNames: List<string>;
  values: SeatTree;
  seatSubmitted: boolean;
  submittedRoute: Route;
  /**
   * One code or name a level, whatever is chosen. Its size serves as the number of levels, and is
   * 0 before a map is loaded.
   */
  selectedLabels: ByLevel<string>;
  /** What is offered at each level. */
  selectionValues: ByLevel<SeatValue[]>;
  selectedValues: ByLevel<SeatValue | null>;
  /** The guest's seats at the events and venues left behind. */
  seatRouteToEvent: Map<string, Route>;
  loadingError: true | null;
  seatDataLoading: boolean;
};

type Seat = MapOf<SeatFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    seatReducer: Seat;
  }
}

const initial = (): Seat =>
  mapOf<SeatFields>({
    levelCodes: List(['level1', 'level2', 'level3']),
    levelNames: List(),
    values: Map(),
    seatSubmitted: false,
    submittedRoute: List(),
    selectedLabels: Map(),
    selectionValues: Map(),
    selectedValues: Map(),
    seatRouteToEvent: Map(),
    loadingError: null,
    seatDataLoading: false,
  });

const byLevel = <Value>(levels: number, valueAt: (level: number) => Value): ByLevel<Value> =>
  Map(Array.from({ length: levels }, (_, level) => [level, valueAt(level)]));

const submit = (seat: Seat, route: Route) =>
  setFields(seat, { submittedRoute: route, seatSubmitted: !route.isEmpty() });

const parkedRoute = (seat: Seat, entityId: string): Route =>
  seat.get('seatRouteToEvent').get(entityId) ?? List();

/** Whether the submitted seat is one of this seat map. */
export const submittedRouteExistsInSeatMap = (seat: Seat, values: SeatTree) =>
  isSeat(values, seat.get('selectedLabels').size, seat.get('submittedRoute').toArray());

/** A seat that was submitted stays, else the one left here earlier returns: if the map has it. */
function load(seat: Seat, entityId: string, map: SeatMap | null): Seat {
  const loaded = setFields(seat, { loadingError: null, seatDataLoading: false });
  if (!map?.levelNames || !map.values) {
    // Without names or values the map is emptied, but the submitted seat stays as it was.
    return setFields(loaded, { levelCodes: List(), levelNames: List(), values: Map() });
  }
  const values = fromJS(map.values) as SeatTree;
  const labels = map.levelCodes?.length ? map.levelCodes : map.levelNames;
  const withMap = setFields(loaded, {
    values,
    levelCodes: List(map.levelCodes ?? []),
    levelNames: List(map.levelNames),
    selectedLabels: byLevel(labels.length, level => labels[level]!),
    selectionValues: byLevel(labels.length, level => (level ? [] : seatValuesAt(values, []))),
  });
  // Builds on `withMap`, since the check below counts the levels in the new `selectedLabels`.
  const seated = seat.get('seatSubmitted') ? withMap : submit(withMap, parkedRoute(seat, entityId));
  // With three levels, A/12 is dropped for its length, and so is the text "3" where the map has
  // the number 3.
  const route: Route = submittedRouteExistsInSeatMap(seated, values) ? seated.get('submittedRoute') : List();
  return submit(seated, route).set('selectedValues', Map(route.entries()));
}

/** Choosing at one level clears the later ones and offers the next. */
function choose(seat: Seat, level: number, item: SeatValue | null): Seat {
  const levels = seat.get('selectedLabels').size;
  const before = seat.get('selectedValues');
  // With A/12/3 chosen, B at level 0 gives B, null, null.
  const chosen = byLevel(levels, at => (at < level ? (before.get(at) ?? null) : at === level ? item : null));
  // The number of chosen values is also the next level to offer: A alone gives 1, so the rows of A
  // go to level 1. Taking back level 0 gives 0, and the top level is offered anew. A full path
  // offers nothing more.
  const path = [...chosen.values()].filter(value => value !== null && value !== '') as SeatValue[];
  const offered = seat.get('selectionValues').map((values, at) => (at > level ? [] : values));
  return setFields(seat, {
    selectedValues: chosen,
    selectionValues:
      path.length < levels ? offered.set(path.length, seatValuesAt(seat.get('values'), path)) : offered,
  });
}

/**
 * `ofDataSource` lets the load handlers act only for the place the guest is at. A new request
 * clears the map and the choice but leaves the submitted and parked seats, which `load` needs.
 */
export const seatReducer: FirstGenerationSlice<SeatFields> = {
  initial,
  handlers: {
    [actionTypes.LOAD_SEATS_DATA_REQUEST]: ofDataSource(seat =>
      setFields(seat, {
        levelNames: List(),
        values: Map(),
        selectedLabels: Map(),
        selectionValues: Map(),
        selectedValues: Map(),
        loadingError: null,
        seatDataLoading: true,
      }),
    ),
    [actionTypes.LOAD_SEATS_DATA_SUCCESS]: ofDataSource((seat, { entityId, serverResponse }) =>
      load(seat, entityId, serverResponse),
    ),
    [actionTypes.LOAD_SEATS_DATA_FAILURE]: ofDataSource(seat =>
      setFields(seat, { seatDataLoading: false, loadingError: true }),
    ),

    [actionTypes.SET_SELECTED_ITEM]: (seat, { level, item }) => choose(seat, level, item),
    [actionTypes.SUBMIT_SEAT]: seat => {
      const chosen = seat.get('selectedValues');
      // A level without a choice becomes null, so the route has one entry a level.
      return submit(
        seat,
        List(byLevel(seat.get('selectedLabels').size, level => chosen.get(level) ?? null).values()),
      );
    },
    // Clears the choice, not the submitted seat.
    [actionTypes.RESET_ALL_LEVELS]: seat => choose(seat, 0, null),

    [actionTypes.STORE_USER_SEAT_TO_EVENT]: (seat, { oldEventId }) => {
      // With nothing submitted, a seat parked here earlier isn't overwritten by an empty one.
      if (!seat.get('seatSubmitted')) return seat;
      const route = seat.get('submittedRoute');
      return submit(seat, List()).update('seatRouteToEvent', routes => routes.set(oldEventId, route));
    },
    [actionTypes.RESTORE_USER_SEAT_TO_EVENT]: (seat, { eventId, data }) => {
      const copied: Route = List(data?.seatsSubmittedRoute);
      // A copy with a seat wins over the parked one. Neither is checked against a map until the
      // next load.
      return submit(seat, copied.isEmpty() ? parkedRoute(seat, eventId) : copied);
    },
    // A cart without a seat empties the submitted one.
    [actionTypes.SYNCHRONIOZE_CART]: (seat, { data }) => submit(seat, List(data?.seatsSubmittedRoute)),
    [actionTypes.RELOAD_APP]: seat => reloadAppHelper(seat, initial()),
  },
};

/** `createType('INIT', 'app')` is "app::INIT": the type of an action of the newer generation. */
export const createType = <Name extends string, Area extends string>(name: Name, area: Area) =>
  `${area}::${name}` as const;

/** The four types of a request: X starts it, the others tell how it goes. */
export const createRequestTypes = <Name extends string, Area extends string>(name: Name, area: Area) => ({
  START: createType(name, area),
  REQUEST: createType(`${name}_REQUEST`, area),
  SUCCESS: createType(`${name}_SUCCESS`, area),
  FAILURE: createType(`${name}_FAILURE`, area),
});

type Names = readonly string[];
type TypesOf<Area extends string, Plain extends Names, Requests extends Names> = {
  [Name in Plain[number]]: `${Area}::${Name}`;
} & { [Name in Requests[number]]: ReturnType<typeof createRequestTypes<Name, Area>> };

/** The types of an area, by their names: `types.SET_EMAIL` of a plain action, `types.SIGN_UP.START` of a request. */
export function typesOf<
  Area extends string,
  const Plain extends Names = [],
  const Requests extends Names = [],
>(area: Area, { plain, requests }: { plain?: Plain; requests?: Requests }) {
  return Object.fromEntries([
    ...(plain ?? []).map(name => [name, createType(name, area)]),
    ...(requests ?? []).map(name => [name, createRequestTypes(name, area)]),
  ]) as TypesOf<Area, Plain, Requests>;
}

/** A routine: an action type with the function that makes its action. */
export const createRoutine = <Type extends string>(type: Type) => ({ type, action: () => ({ type }) });

export const createRoutineWithPayload = <Payload, Type extends string>(type: Type) => ({
  type,
  action: (payload: Payload) => ({ type, payload }),
});

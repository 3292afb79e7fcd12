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

/** A routine: an action type with the function that makes its action. */
export const createRoutine = <Type extends string>(type: Type) => ({ type, action: () => ({ type }) });

export const createRoutineWithPayload = <Payload, Type extends string>(type: Type) => ({
  type,
  action: (payload: Payload) => ({ type, payload }),
});

/**
 * What a request's body has to look like, written so that it reads like the body itself:
 * `object({ email: text, stars: nothing, items: listOf(item), seat: optional(seat) })`.
 */
export type Shape<T> = {
  /** Adds a sentence for each field that is missing, unknown or of the wrong type. */
  check(value: unknown, at: string, faults: Faults): void;
  optional?: boolean;
  /** Never set: it only carries the type. */
  holds?: T;
};

/** A request with a wrong field is refused; unknown fields are left out of it. */
export type Faults = { unknown: string[]; wrong: string[] };

type Fields = Record<string, Shape<unknown>>;
type TypeOf<S> = S extends Shape<infer T> ? T : never;
type OptionalKeys<F extends Fields> = {
  [K in keyof F]: F[K] extends { optional: true } ? K : never;
}[keyof F];
type ObjectOf<F extends Fields> = { [K in Exclude<keyof F, OptionalKeys<F>>]: TypeOf<F[K]> } & {
  [K in OptionalKeys<F>]?: TypeOf<F[K]>;
};

const kind = <T>(name: string, test: (value: unknown) => boolean): Shape<T> => ({
  check: (value, at, faults) => {
    if (!test(value)) faults.wrong.push(`${at} is ${say(value)}, not ${name}`);
  },
});

const say = (value: unknown) =>
  value === undefined ? 'missing' : (JSON.stringify(value) ?? '').slice(0, 40);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const text = kind<string>('a text', value => typeof value === 'string');
export const number = kind<number>('a number', value => typeof value === 'number');
export const wholeNumber = kind<number>(
  'a whole number above 0',
  value => Number.isInteger(value) && Number(value) > 0,
);
export const flag = kind<boolean>('a boolean', value => typeof value === 'boolean');
export const nothing = kind<null>('null', value => value === null);
/** A whole record of the app's, whatever it holds. */
export const record = kind<Record<string, unknown>>('a record', isRecord);
export const anything: Shape<unknown> = { check: () => {} };

export const oneOf = <T extends string | number>(...values: T[]) =>
  kind<T>(values.join(' or '), value => values.includes(value as T));

export const nullable = <T>(shape: Shape<T>): Shape<T | null> => ({
  check: (value, at, faults) => value === null || shape.check(value, at, faults),
});

export const optional = <T>(shape: Shape<T>): Shape<T> & { optional: true } => ({ ...shape, optional: true });

export const listOf = <T>(shape: Shape<T>): Shape<T[]> => ({
  check: (value, at, faults) => {
    if (Array.isArray(value)) value.forEach((item, index) => shape.check(item, `${at}[${index}]`, faults));
    else faults.wrong.push(`${at} is ${say(value)}, not a list`);
  },
});

export const object = <F extends Fields>(fields: F): Shape<ObjectOf<F>> => ({
  check: (value, at, faults) => {
    if (!isRecord(value)) return void faults.wrong.push(`${at} is ${say(value)}, not a record`);
    for (const [name, field] of Object.entries(fields)) {
      if (value[name] !== undefined || !field.optional) field.check(value[name], `${at}.${name}`, faults);
    }
    for (const name of Object.keys(value)) {
      if (name in fields) continue;
      faults.unknown.push(`${at}.${name} is unknown`);
      delete value[name];
    }
  },
});

import { isRecord } from '@/core/helpers/isRecord';

/** Whether a reply, or a part of one, is what the app can work with. */
export type Shape = (value: unknown) => boolean;

export const given: Shape = value => value !== undefined && value !== null;
export const either =
  (...shapes: Shape[]): Shape =>
  value =>
    shapes.some(fits => fits(value));
export const optional = (shape: Shape) => either(value => !given(value), shape);
export const having =
  (fields: Record<string, Shape>): Shape =>
  value =>
    isRecord(value) && Object.entries(fields).every(([name, fits]) => fits(value[name]));

export const list: Shape = value => Array.isArray(value) && value.every(isRecord);
/** Makes the shape of a record of lists: each list may be absent or null, but the record names one at least. */
export const lists = (fields: Record<string, Shape>, ...names: string[]): Shape => {
  const fits = having(fields);
  return value => fits(value) && [...Object.keys(fields), ...names].some(name => name in (value as object));
};
export const listOrPage = either(list, lists({ items: optional(list) }, 'pageSize'));
export const identified = having({ id: given });

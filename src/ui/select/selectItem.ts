export type SelectRecord = { id?: string | number; name?: string; description?: string };

/** What can be picked: a record, or a text that is its own name and identifier. */
export type SelectItem = SelectRecord | string;
export type SelectId = string | number | SelectRecord;

const own = <K extends keyof SelectRecord>(item: SelectItem, key: K): SelectRecord[K] =>
  typeof item === 'object' && Object.hasOwn(item, key) ? item[key] : undefined;

export const nameOf = (item: SelectItem) => own(item, 'name') ?? (typeof item === 'string' ? item : '');
export const descriptionOf = (item: SelectItem) => own(item, 'description');
export const idOf = (item: SelectItem): SelectId => own(item, 'id') ?? item;

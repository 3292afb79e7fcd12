/** A tap on a card picks it for paying, or opens its settings. */
export const LIST_TYPES = { SELECT_LIST: 'SELECT_LIST', VIEW_LIST: 'VIEW_LIST' } as const;

export type ListType = keyof typeof LIST_TYPES;

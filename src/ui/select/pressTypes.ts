/**
 * Key and value are equal, so `PressType`, made from the keys, fits both.
 */
export const PRESS_TYPES = { row: 'row', icon: 'icon' } as const;

export type PressType = keyof typeof PRESS_TYPES;

/** Gives the focus back to where it was, or to the page in front when that place is gone. Only browsers have one. */
export type ReturnFocus = (place?: HTMLElement | null) => void;

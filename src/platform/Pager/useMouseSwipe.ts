/** Only browsers are used with a mouse. */
export function useMouseSwipe(..._swipe: unknown[]) {}

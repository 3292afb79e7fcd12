/** For a window's scroll view and all that lies round it: a long text scrolls, and the buttons stay on the screen. */
export const fitting = { flexGrow: 0, flexShrink: 1 } as const;

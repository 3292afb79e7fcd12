/** The screen while a code is shown to a scanner. Neither call throws. Pages use `useFullBrightness`. */
export interface Brightness {
  /** Full brightness, and the screen stays awake. A browser only does the latter, where it may. */
  raise(): void;
  /** Gives back what the phone had. */
  reset(): void;
}

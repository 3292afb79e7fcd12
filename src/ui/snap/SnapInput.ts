/** What a mouse and the keys can do to a `SnapList`. */
export type SnapInput = {
  horizontal: boolean;
  /** The guest takes over from a move that the list was making. */
  interrupt: () => void;
  hold: () => void;
  /** `flick`: the way that a drag went, as -1 or 1. */
  release: (flick?: number) => void;
  step: (by: number) => void;
};

/** What a mouse and the keys can do to a `SnapList`. */
export type SnapInput = {
  horizontal: boolean;
  /** The guest takes over from a move that the list was making. */
  interrupt: () => void;
  hold: () => void;
  /** `pulled`: how far the drag went towards the list's end, in points. */
  release: (pulled?: number) => void;
  step: (by: number) => void;
};

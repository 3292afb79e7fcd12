/** The soft keyboard. Each subscription gives back the function that ends it. */
export interface Keyboard {
  onShown(listener: () => void): () => void;
  onHidden(listener: () => void): () => void;
  /** The keyboard comes, goes or changes its height. */
  onResized(listener: () => void): () => void;
  /** How much it covers from the screen's lower edge up, given the height of the system's buttons there. */
  coveredHeight(systemFoot: number): number;
  /** Scrolls to the field that is typed in, where the system doesn't once room was made. */
  revealFocusedField(): void;
  dismiss(): void;
}

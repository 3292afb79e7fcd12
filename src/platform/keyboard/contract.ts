/** The soft keyboard. Each subscription gives back the function that ends it. */
export interface Keyboard {
  onShown(listener: () => void): () => void;
  onHidden(listener: () => void): () => void;
  dismiss(): void;
}

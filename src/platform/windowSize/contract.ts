export interface Size {
  width: number;
  height: number;
}

export interface WindowSize {
  get(): Size;
  /** Gives back the function that ends the subscription. */
  onChange(listener: (size: Size) => void): () => void;
}

/** A computer's keyboard, for pages that draw their own keys and have no field to type in. */
export interface TypedKeys {
  /** Tells keys by their names ("7", "Backspace"); gives back the function that ends the subscription. */
  onKey(listener: (key: string) => void): () => void;
}

/** Asks for a product's options. */
export function ProductOptionsModal() {
  return null;
}

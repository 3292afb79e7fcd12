/** An error that nobody can act on, but that a developer must see. */
export function reportError(place: string, error: unknown) {
  console.error(`${place}:`, error);
}

/** An error that nobody can act on, but that a developer must see. */
export function logError(place: string, error: unknown) {
  console.error(`${place}:`, error);
}

/** The cart's small bar at the foot of every page. */
export function MinimizedCart() {
  return null;
}

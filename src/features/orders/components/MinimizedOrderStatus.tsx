/** The state of the newest order, at the foot of every page. */
export function MinimizedOrderStatus() {
  return null;
}

/** place */
export function SystemListeners() {
  return null;
}

/** place */
export function BackgroundUpdater() {
  return null;
}

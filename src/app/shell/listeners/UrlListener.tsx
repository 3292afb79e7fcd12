/** place */
export function UrlListener() {
  return null;
}

/** place */
export function UnsignedBar() {
  return null;
}

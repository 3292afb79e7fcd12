/** place */
export function PageBlockerShadow() {
  return null;
}

/** place */
export function DrawerContent() {
  return null;
}

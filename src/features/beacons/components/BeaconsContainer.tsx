/** Looks for the beacons near the guest while it is wanted. It draws nothing. */
export function BeaconsContainer(_props: { shouldBeaconsBeRendered: boolean }) {
  return null;
}

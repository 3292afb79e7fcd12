/** A browser ranges nothing and asks nothing, so its scripts go without the service. */
export function BeaconsContainer(_props: { shouldBeaconsBeRendered: boolean }) {
  return null;
}

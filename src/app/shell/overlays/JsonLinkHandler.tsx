/** place */
export function JsonLinkHandler() {
  return null;
}

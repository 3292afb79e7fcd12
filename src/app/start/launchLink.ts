import { links } from '@/platform/links/links';

let taken = false;

/** A link launches the app once; after a sign-out it says nothing any more. */
export async function takeLaunchLink() {
  const link = taken ? null : await links.getInitialUrl();
  taken = true;
  return link;
}

export function forgetLaunchLink() {
  taken = false;
}

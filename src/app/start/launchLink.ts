import { links } from '@/platform/links/links';

let taken = false;

/** A link launches the app once; after a sign-out it says nothing any more. */
export async function takeLaunchLink() {
  const link = taken ? null : await links.getInitialUrl();
  taken = true;
  return link;
}

/** Android may close the app's window and keep its script: the next window has a launch link of its own. */
export function forgetLaunch() {
  taken = false;
}

/** What the browser keeps for the app. Nothing where it blocks that, as it does together with cookies. */
export function browserStore(): typeof localStorage | null {
  try {
    return localStorage;
  } catch {
    return null;
  }
}

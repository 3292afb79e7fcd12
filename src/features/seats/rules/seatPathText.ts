/** A path as the device keeps it. Anything but a list is no path: every request's headers are made of it. */
export function parseSeatPath(text: string | null): string[] {
  try {
    const path: unknown = JSON.parse(text ?? '');
    return Array.isArray(path) ? path.map(String) : [];
  } catch {
    return [];
  }
}

/** The seat link in a text, its prefix and its path; three nulls without one. */
export const executeSeat = (text: string) =>
  /([a-z]*:\/\/seat\/)(.*)/.exec(text)?.slice(0, 3) ?? [null, null, null];

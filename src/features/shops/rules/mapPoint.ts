/** "0.25/0.5" as shares of a map's width and height; null for what is no point on it. */
export function mapPoint(coordinates: string | null | undefined) {
  const [x = NaN, y = NaN] = String(coordinates).split('/').map(parseFloat);
  return [x, y].every(share => share >= 0 && share <= 1) ? { x, y } : null;
}

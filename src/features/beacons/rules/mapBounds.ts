/** Longitude, then latitude. */
type Point = number[];
type Points = Point | Points[];

type IndoorMap = { map: { bounds: { ne: Point; sw: Point } } };
type MapFeature = { geometry: { coordinates: Points } };

const between = (value = NaN, one = NaN, other = NaN) =>
  value >= Math.min(one, other) && value <= Math.max(one, other);

export const pointInBounds = ({ map: { bounds } }: IndoorMap, ...point: Point) =>
  [0, 1].every(axis => between(point[axis], bounds.sw[axis], bounds.ne[axis]));

const isPoint = (points: Points): points is Point => typeof points[0] === 'number';

/** A box holds a line or an area when it holds all its corners. */
export function featureInBounds(map: IndoorMap, { geometry }: MapFeature) {
  const inside = (points: Points): boolean =>
    isPoint(points) ? pointInBounds(map, ...points) : points.length > 0 && points.every(inside);
  return inside(geometry.coordinates);
}

/** "b" of "a:b". */
export const getFeatureIdForV5 = (id: string): string | undefined => id.split(':')[1];

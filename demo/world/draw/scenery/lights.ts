/*
 * Draws the light effects that the scenes lay over their pictures: halos, lamp cones, blurred
 * discs, strings of bulbs and a closing vignette. Each function returns SVG markup and registers
 * its paints on the canvas it is given, so the result belongs in that same canvas's picture.
 * Strengths are opacities from 0 to 1.
 */
import { type Canvas, ellipse, group, LIGHT, line, rect, shape } from '../svg';

export function glow(
  canvas: Canvas,
  x: number,
  y: number,
  r: number,
  colour: string,
  strength = 0.8,
): string {
  // The early drop gives a small bright core and a wide faint rim: a strength of 0.8 falls to 0.28
  // at 40% of the radius and to 0 at the edge, so no outline shows.
  const paint = canvas.radial([
    `${colour} 0% ${strength}`,
    `${colour} 40% ${strength * 0.35}`,
    `${colour} 100% 0`,
  ]);
  return ellipse(x, y, r, r, paint, LIGHT);
}

/** A cone of light from a lamp at (x, y) towards a point, so wide at its end. */
export function beam(
  canvas: Canvas,
  x: number,
  y: number,
  toX: number,
  toY: number,
  width: number,
  colour: string,
  strength = 0.6,
): string {
  const long = Math.hypot(toX - x, toY - y);
  // The cone is drawn pointing straight down, which atan2 calls 90 degrees, hence the subtraction.
  // From (170, 300) to (300, 460) the angle is about 50.9, so the turn is about -39.1 and the
  // length about 206.
  const turn = (Math.atan2(toY - y, toX - x) * 180) / Math.PI - 90;
  const paint = canvas.gradient([
    `${colour} 0% ${strength}`,
    `${colour} 45% ${strength * 0.4}`,
    `${colour} 100% 0`,
  ]);
  // The cone is built around (0, 0), 6 wide at the lamp, then rotated and only after that moved;
  // swapping the two transforms would swing it around the picture's corner.
  return group(
    shape(`M-3 0L3 0L${width / 2} ${long}L${-width / 2} ${long}Z`, paint, `filter="${canvas.blur(4)}"`) +
      ellipse(0, 0, 5, 5, '#fff'),
    `transform="translate(${x} ${y}) rotate(${turn})" ${LIGHT}`,
  );
}

/** Far lights out of focus. */
export function bokeh(
  canvas: Canvas,
  count: number,
  [x, y, width, height]: number[],
  colours: string[],
  [small, large] = [8, 34],
): string {
  return canvas.many(count, () => {
    const r = canvas.between(small!, large!);
    const colour = canvas.pick(colours);
    // Opacity rises towards the rim, from .35 to .75 at 94%, and then drops to 0, which gives a
    // disc with a bright edge instead of a halo.
    const paint = canvas.radial([
      `${colour} 0% .35`,
      `${colour} 80% .5`,
      `${colour} 94% .75`,
      `${colour} 100% 0`,
    ]);
    // The box limits the centres, not the discs, so a light can reach outside it by its own
    // radius.
    return ellipse(
      canvas.between(x!, x! + width!),
      canvas.between(y!, y! + height!),
      r,
      r,
      paint,
      `opacity="${canvas.between(0.25, 0.9).toFixed(2)}" ${LIGHT}`,
    );
  });
}

/** A sagging string of bulbs between two points. */
export function bulbs(
  canvas: Canvas,
  [x1, y1, x2, y2]: number[],
  sag: number,
  count: number,
  colours = ['#ffd98a'],
): string {
  // A straight line plus a parabola that is 0 at both ends and equals sag in the middle. From (0,
  // 250) to (290, 168) with sag 30, the middle is at (145, 239).
  const at = (t: number): [number, number] => [
    x1! + (x2! - x1!) * t,
    y1! + (y2! - y1!) * t + sag * 4 * t * (1 - t),
  ];
  const wire = Array.from({ length: 21 }, (_, index) => at(index / 20).join(' ')).join('L');
  return (
    line(`M${wire}`, '#1a1420', 1.5, 'opacity=".7"') +
    canvas.many(count, index => {
      // The half step keeps bulbs off the fixing points: with 9 bulbs the first hangs at 1/18 of
      // the way and the last at 17/18.
      const [x, y] = at((index + 0.5) / count);
      const colour = canvas.pick(colours);
      return glow(canvas, x, y + 5, 26, colour, 0.75) + ellipse(x, y + 5, 3.6, 4.6, '#fffbe8');
    })
  );
}

/** Darker edges, and a darker foot for the words that the app writes there. */
export function finish(canvas: Canvas, foot = 0.55): string {
  // Both layers darken what is already painted, so a scene has to add this last. The vignette is
  // clear out to 55% of its radius, and the foot starts from nothing at half height.
  const { width, height } = canvas;
  return (
    rect(0, 0, width, height, canvas.radial(['#000 55% 0', '#05060f 100% .5'], [0.5, 0.45, 0.8])) +
    rect(0, height * 0.5, width, height * 0.5, canvas.gradient(['#05060f 0% 0', `#05060f 100% ${foot}`]))
  );
}

/*
 * Builds the natural backdrop: sky, stars, northern lights, hills, trees, water and moon, each as
 * SVG markup. Sizes mostly follow the canvas, and random offsets come from it too, so the order of
 * calls decides which shape gets which number. A scene joins these from far to near and passes the
 * finished string to lake, which flips it below the waterline.
 */
import { type Canvas, ellipse, group, LIGHT, line, rect, shape } from '../svg';

export function sky(canvas: Canvas, colours: string[], height = canvas.height): string {
  return rect(0, 0, canvas.width, height, canvas.gradient(colours));
}

export function stars(canvas: Canvas, count: number, height: number): string {
  return canvas.many(count, () =>
    ellipse(
      canvas.between(0, canvas.width),
      canvas.between(0, height),
      0.9,
      0.9,
      '#fff',
      `opacity="${canvas.between(0.2, 0.9)}"`,
    ),
  );
}

/** A curtain of light: thin rays standing along a wandering line. */
export function aurora(
  canvas: Canvas,
  y: number,
  height: number,
  [low, high]: [string, string],
  strength = 0.5,
): string {
  // One random phase feeds the four sine waves below, at different multiples, so the curtain
  // changes from picture to picture while neighbouring rays still follow each other smoothly.
  const phase = canvas.between(0, 6);
  const ray = canvas.gradient([`${high} 0% 0`, `${high} 35% .35`, `${low} 85% 1`, `${low} 100% 0`]);
  // Rays stand 5 apart but are 7 wide, and the overlap of 2 leaves no gaps between them.
  const rays = canvas.many(Math.round(canvas.width / 5), index => {
    const x = index * 5;
    const wave = Math.sin(x / 150 + phase) * 34 + Math.sin(x / 57 + phase * 2) * 12;
    // The height stays between 0.55 and 1 times the given one, because the sine part adds at most
    // 0.45.
    const tall = height * (0.55 + 0.45 * Math.abs(Math.sin(x / 41 + phase)) * canvas.between(0.7, 1));
    const glow = strength * (0.35 + 0.65 * Math.abs(Math.sin(x / 210 + phase * 1.3)));
    // The ray's foot follows the wave at y, up to 46 above or below it, and the ray grows upwards
    // from there.
    return rect(x, y + wave - tall, 7, tall, ray, `opacity="${glow.toFixed(2)}"`);
  });
  return group(rays, `filter="${canvas.blur('5 9')}" ${LIGHT}`);
}

/** A soft line of hills, its foot at the bottom of the picture. */
export function hills(canvas: Canvas, y: number, rise: number, fill: string): string {
  const phase = canvas.between(0, 9);
  // Thirty-one points make thirty equal steps, so the line reaches both edges exactly. The factor
  // on rise runs from 0 to 1 (0.5 ± 0.3 ± 0.2): with y 336 and rise 46 the crest stays between 290
  // and 336.
  const top = Array.from({ length: 31 }, (_, index) => {
    const x = (index * canvas.width) / 30;
    return `L${x} ${(y - rise * (0.5 + 0.3 * Math.sin(x / 170 + phase) + 0.2 * Math.sin(x / 73 + phase * 3))).toFixed(1)}`;
  });
  // The shape is filled down to the bottom of the canvas, so a caller that wants something visible
  // beneath the hills must clip it or paint over it.
  return shape(`M0 ${canvas.height}${top.join('')}L${canvas.width} ${canvas.height}Z`, fill);
}

export function fir(x: number, y: number, height: number, fill: string): string {
  const half = height * 0.19;
  // Each tier is 0.36 of the height tall, yet the next starts after 0.2 to 0.22, so they overlap
  // without a gap. The last foot is at 1 - 0.64 - 0.36 = 0, exactly on y. For a height of 100 the
  // half widths are about 8, 11.8, 15.6 and 19.4.
  const tiers = [0, 0.2, 0.42, 0.64].map((top, tier) => {
    const width = half * (0.42 + tier * 0.2);
    const foot = y - height * (1 - top - 0.36);
    return `M${x} ${y - height * (1 - top)}Q${x + width * 0.35} ${foot - height * 0.1} ${x + width} ${foot}Q${x} ${foot - height * 0.05} ${x - width} ${foot}Q${x - width * 0.35} ${foot - height * 0.1} ${x} ${y - height * (1 - top)}Z`;
  });
  return (
    shape(tiers.join(''), fill) +
    rect(x - height * 0.015, y - height * 0.06, height * 0.03, height * 0.08, fill)
  );
}

/** A wood's edge, with gaps where `open` says so (shares of the width). */
export function firs(
  canvas: Canvas,
  y: number,
  count: number,
  [low, high]: [number, number],
  fill: string,
  open: [number, number] = [0, 0],
): string {
  return canvas.many(count, index => {
    // Even spacing with a jitter below half a step keeps the trees in order; the outer two may
    // stand just past the edge. The count must be at least 2, since it is divided by count - 1.
    const share = (index + canvas.between(-0.4, 0.4)) / (count - 1);
    // Both comparisons are strict, so the default [0, 0] can never match and leaves no gap.
    if (share > open[0] && share < open[1]) return '';
    return fir(share * canvas.width, y + canvas.between(0, 6), canvas.between(low, high), fill);
  });
}

/** Still water below `y` that mirrors what was drawn above it. */
export function lake(canvas: Canvas, y: number, above: string, tint: string[], ripples = 14): string {
  const depth = canvas.height - y;
  const clip = canvas.clip(rect(0, y, canvas.width, depth, '#000'));
  // The flip comes first and the shift second, so a height h lands at 2y - h: with y at 330, a sun
  // at 306 appears at 354. The reflection ends at 2y, so it fills the water when y is at least
  // half the canvas height.
  const mirrored = group(above, `transform="translate(0 ${2 * y}) scale(1 -1)"`);
  // The clip sits outside the ripple filter, so wavering pixels cannot spill over the waterline.
  // The tint goes over the reflection, and the glints over both.
  return (
    group(group(mirrored, `filter="${canvas.ripple(ripples)}"`), `clip-path="${clip}"`) +
    rect(0, y, canvas.width, depth, canvas.gradient(tint)) +
    canvas.many(26, () => {
      // Squaring gathers the glints near the far shore, where they are also shorter and thinner. A
      // draw of 0.5 gives 0.25: a glint 50 long, a quarter of the way down.
      const far = canvas.random() ** 2;
      const x = canvas.between(0, canvas.width);
      const long = 20 + far * 120;
      const at = y + 4 + far * depth;
      return line(`M${x} ${at}h${long}`, '#fff', 0.7 + far, 'opacity=".1"');
    })
  );
}

export function moon(canvas: Canvas, x: number, y: number, r: number, colour = '#fff6dc'): string {
  return (
    ellipse(x, y, r * 5, r * 5, canvas.radial([`${colour} 0% .5`, `${colour} 100% 0`]), LIGHT) +
    ellipse(x, y, r, r, colour)
  );
}
